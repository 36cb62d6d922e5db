// Adds the functions of ES2023 (`lib` in tsconfig.json) that the oldest supported browsers (`build.target` in
// vite.config.mts) lack. All browsers added `with` last: if it exists, core-js is not needed.
if (!Array.prototype.with) {
  require('core-js/modules/es.array.at');
  require('core-js/modules/es.array.find-last');
  require('core-js/modules/es.array.find-last-index');
  require('core-js/modules/es.array.to-reversed');
  require('core-js/modules/es.array.to-sorted');
  require('core-js/modules/es.array.to-spliced');
  require('core-js/modules/es.array.with');
  require('core-js/modules/es.object.has-own');
  require('core-js/modules/es.string.at-alternative');
}
