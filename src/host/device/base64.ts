export { encode } from 'js-base64';
