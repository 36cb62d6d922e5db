import axios from 'axios';

/** A status outside 200 to 299 fails a request; one that gets no answer fails with "Network Error". */
export const http = axios.create();
