/*
 * Plays films through jwpltx with a mocked sendData and checks the pings that come out. Before
 * each test a new film is set up, so ping 0 is the setup ping and ping 1 the play ping. Addresses
 * are built by the real getAddress.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { jwpltx } from './jwpltx';
import { getAddress, sendData } from './sendData';

// Only sendData is replaced; getAddress stays real.
vi.mock(import('./sendData'), async (load) => ({ ...(await load()), sendData: vi.fn() }));

const pings = () => vi.mocked(sendData).mock.calls.map(([parameters]) => parameters);
const progress = () => pings().map(({ e, pw }) => [e, pw]);

const present = () => jwpltx.ready('token', 'app', '', 7, 'A & B', '18', '1.0', undefined);
/**
 * Steps of 0.25 are exact in binary, so the last call lands on the end time.
 */
const play = (from: number, to: number, duration: number) => {
  for (let time = from; time <= to; time += 0.25) jwpltx.time(time, duration);
};

// Clearing comes first, so that the setup ping stays in the list.
beforeEach(() => {
  vi.mocked(sendData).mockClear();
  present();
});

// For 45 seconds, 4 parts of 11 seconds give pings at 11, 22, 33 and 44; complete adds none, as
// 128 was already sent.
it.each([
  { duration: 45, first: { vd: 45, q: 4, ti: 11, pw: 0 }, last: [32, 64, 96, 128], count: 6 },
  { duration: 300, first: { vd: 300, q: 32, ti: 9, pw: 0 }, last: [128, 132, 128], count: 36 },
  { duration: 1015, first: { vd: 1015, q: 32, ti: 32, pw: 0 }, last: [120, 124, 128], count: 34 },
  { duration: 29.6, first: { vd: 30, q: 1, ti: 30, pw: 0 }, last: [0, 128], count: 3 },
])('a film of $duration seconds sends $count pings', ({ duration, first, last, count }) => {
  play(0, duration, duration);
  jwpltx.complete();
  expect(pings()[1]).toMatchObject({ e: 's', ...first });
  expect(
    progress()
      .map(([, pw]) => pw)
      .slice(-last.length),
  ).toEqual(last);
  expect(pings()).toHaveLength(count);
});

// The wait must exceed 20 seconds, so pings follow at 20.25 and 40.5.
it('a stream without a length sends a ping every 20 seconds', () => {
  play(0, 45, 0.5);
  expect(progress()).toEqual([
    ['e', undefined],
    ['s', -1],
    ['t', -1],
    ['t', -1],
  ]);
  expect(Object.keys(pings()[1] ?? {}).slice(-4)).toEqual(['vd', 'q', 'pw', 'ti']);
});

it('a ping keeps the order of its fields and leaves out empty fields, and ads use a different address', () => {
  jwpltx.time(0, 45);
  const address = getAddress(pings()[1] ?? {});
  const id = '[0-9a-f]{12}';
  expect(address).toMatch(
    new RegExp(
      `/v1/jwplayer6/ping\\.gif\\?pss=1&oos=\\d&sdk=\\d&aid=token&bun=app&fed=-1&id=7&t=A%20%26%20B&oosv=18&av=1\\.0&emi=${id}&pli=${id}&ppid=2&e=s&sa=\\d+&vd=45&q=4&ti=11&pw=0$`,
    ),
  );
  jwpltx.adImpression();
  expect(getAddress(pings()[2] ?? {})).toContain('/v1/clienta/ping.gif?');
});
