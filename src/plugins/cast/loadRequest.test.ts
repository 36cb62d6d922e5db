/*
 * Checks how an entry becomes a cast load request: how durations are read, when a stream counts as
 * live and which image addresses are taken.
 */
import { describe, expect, it } from 'vitest';
import { convertExtensionTime, getImageArrayFromEntry, getLoadRequest } from './loadRequest';

// Two parts mean hours and minutes, so "1:30" is 1 * 3600 + 30 * 60 = 5400. Unreadable seconds
// count as 0, but unreadable hours turn the sum into NaN and give undefined.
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
])('the duration %j is read as %j seconds', (value, seconds) => {
  expect(convertExtensionTime(value)).toBe(seconds);
});

// Of the negative durations only -1 means "unknown", so a channel with -5 is buffered and keeps
// -5.
describe('the stream type', () => {
  const channel = { id: 1, type: { value: 'channel' } };
  it.each([
    { duration: undefined, streamType: 'live', streamDuration: 0 },
    { duration: -1, streamType: 'live', streamDuration: 0 },
    { duration: Number.NaN, streamType: 'live', streamDuration: 0 },
    { duration: -5, streamType: 'buffered', streamDuration: -5 },
    { duration: 3600, streamType: 'buffered', streamDuration: 3600 },
  ])('of a channel with the duration $duration is $streamType', ({ duration, ...expected }) => {
    expect(getLoadRequest(channel, { duration }).mediaInfo).toMatchObject(expected);
  });
  it('of an entry that is no channel is buffered, even without a duration', () => {
    expect(getLoadRequest({ id: 1 }, {}).mediaInfo.streamType).toBe('buffered');
  });
});

const picture = (src: string) => ({ src });
/**
 * Without an argument the group has no `media_item`. As the first group it makes the result empty;
 * later it leaves an undefined gap, which `getLoadRequest` drops.
 */
const group = (media_item?: object) => ({ type: 'image', media_item }) as { type: string };

it.each([
  { media_group: undefined, images: [] },
  { media_group: [group()], images: [] },
  { media_group: [group([picture('a'), picture('b')]), group([picture('c')])], images: ['a', 'b'] },
  { media_group: [group(picture('a')), group(), group(picture('b'))], images: ['a', undefined, 'b'] },
])('the image addresses taken from $media_group are $images', ({ media_group, images }) => {
  expect(getImageArrayFromEntry({ media_group })).toEqual(images);
});
