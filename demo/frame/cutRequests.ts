let isCut = false;

/** While cut, the page's own requests fail as they do without a network; what it has loaded stays. */
export const cutRequests = (cut: boolean): void => {
  isCut = cut;
};

const { fetch } = globalThis;
globalThis.fetch = (...request) =>
  isCut ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);

const { send } = XMLHttpRequest.prototype;
XMLHttpRequest.prototype.send = function (this: XMLHttpRequest, body) {
  if (!isCut) return send.call(this, body);
  setTimeout(() => {
    this.dispatchEvent(new ProgressEvent('error'));
    this.dispatchEvent(new ProgressEvent('loadend'));
  });
};
