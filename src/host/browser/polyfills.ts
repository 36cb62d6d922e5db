// The part of ES2023 (`lib` in tsconfig.json) that the oldest browsers served (`build.target` in vite.config.mts) lack.
// Every browser learnt `with` last: one that has it is spared setting the library up.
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
