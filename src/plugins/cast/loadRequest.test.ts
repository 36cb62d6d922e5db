import { describe, expect, it } from 'vitest';
import { convertExtensionTime, getImageArrayFromEntry, getLoadRequest } from './loadRequest';

it.each([
  [90, 90],
  ['90', 90],
  ['1:30:00', 5400],
  ['1:00:30', 3630],
  ['0:00:45', 45],
  ['1:30', 5400],
  ['1:30:soon', 5400],
  ['soon:30', undefined],
  ['0', undefined],
  ['soon', undefined],
  [null, undefined],
])('the duration %j takes %j seconds', (value, seconds) => {
  expect(convertExtensionTime(value)).toBe(seconds);
});

describe('a stream is live when nothing usable says how long it is', () => {
  const channel = { id: 1, type: { value: 'channel' } };
  it.each([
    { duration: undefined, streamType: 'live', streamDuration: 0 },
    { duration: -1, streamType: 'live', streamDuration: 0 },
    { duration: Number.NaN, streamType: 'live', streamDuration: 0 },
    { duration: -5, streamType: 'buffered', streamDuration: -5 },
    { duration: 3600, streamType: 'buffered', streamDuration: 3600 },
  ])('$duration: $streamType', ({ duration, ...expected }) => {
    expect(getLoadRequest(channel, { duration }).mediaInfo).toMatchObject(expected);
  });
  it('and the entry says so', () => {
    expect(getLoadRequest({ id: 1 }, {}).mediaInfo.streamType).toBe('buffered');
  });
});

const picture = (src: string) => ({ src });
const group = (media_item?: object) => ({ type: 'image', media_item }) as { type: string };

it.each([
  { media_group: undefined, images: [] },
  { media_group: [group()], images: [] },
  { media_group: [group([picture('a'), picture('b')]), group([picture('c')])], images: ['a', 'b'] },
  { media_group: [group(picture('a')), group(), group(picture('b'))], images: ['a', undefined, 'b'] },
])('the pictures of $media_group', ({ media_group, images }) => {
  expect(getImageArrayFromEntry({ media_group })).toEqual(images);
});
