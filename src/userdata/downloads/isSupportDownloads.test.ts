/*
 * Runs isSupportDownloads over a table of content type, extensions, settings and expected answer.
 * The rows fix that the text 'true' counts but 'yes' does not, and that 'application/x-mpegURL' is
 * refused despite hqme, because it contains neither audio nor video.
 */
import { expect, test } from 'vitest';
import { isSupportDownloads } from './isSupportDownloads';

const off = { is_test_environment: 'off' };
const mapped = { ...off, is_loadable_mapper: 'extensions.downloadable' };

test.each([
  ['video/hls', { hqme: 'true' }, off, true],
  ['application/x-mpegURL', { hqme: true }, off, false],
  [undefined, { hqme: true }, off, false],
  ['audio', {}, off, false],
  ['audio', {}, { is_test_environment: 'on' }, true],
  ['video/mp4', { downloadable: true }, off, false],
  ['video/mp4', { downloadable: true }, mapped, true],
  ['video/mp4', { downloadable: 'yes' }, mapped, false],
])('type %s with %j and settings %j is downloadable: %s', (type, extensions, configuration, expected) => {
  expect(isSupportDownloads({ content: { type }, extensions }, configuration)).toBe(expected);
});
