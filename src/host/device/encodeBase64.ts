export { encode as encodeBase64 } from 'js-base64';
