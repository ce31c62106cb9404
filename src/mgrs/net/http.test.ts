/*
 * Exercises the HTTP helper against a stubbed global fetch, with each test supplying the answers
 * the code will meet. The fetch stub and the two callbacks are shared, so their recorded calls are
 * cleared before each test and the counts start at zero. Address building is checked on plain
 * strings, then retried requests, then general ones that read JSON.
 */
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Http } from './http';

const URL = 'http://login/?v=1';
const game = { loginGeneration: 0 };
const fetch = vi.fn<(url: string) => Promise<Response>>();
const done = vi.fn();
const failed = vi.fn();

const answer = (body: string, status = 200) => Promise.resolve(new Response(body, { status }));

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
  fakeKivra({ Game: game });
  vi.stubGlobal('fetch', fetch);
});

it('builds addresses, and takes them apart', () => {
  expect(Http.addParam('http://x', 'a', 'x y')).toBe('http://x?a=x%20y');
  expect(Http.addParam('http://x?a=1', 'b', 'q&c=1#+')).toBe('http://x?a=1&b=q%26c%3D1%23%2B');
  expect(Http.addParam('http://x', 'a', 'x y', false)).toBe('http://x?a=x y');
  expect(Http.addParam('/login/', 'a', 1)).toBe('/login/');
  // Zero stays because the filter tests for null and undefined, not for falsy values.
  expect(Http.addParamWithData('https://x', { a: 0, b: null, c: undefined, d: 'e&f' })).toBe('https://x?a=0&d=e%26f');
  expect(Http.getParam('http://x?a=1=2&b')).toEqual({ host: 'http://x', params: { a: '1', b: undefined } });
  expect(Http.getParam('http://x')).toEqual({ host: 'http://x' });
});

it('hands over what it was answered, and asks again when that was no answer', async () => {
  // Both count as failures: the page has status 200 but does not parse, and the rejection becomes
  // status 0. Two retries just reach the third answer.
  fetch.mockReturnValueOnce(answer('<html>sorry</html>')).mockRejectedValueOnce(new Error('offline'));
  fetch.mockReturnValueOnce(answer('{"a":1}'));
  await Http.sendGetRequest(URL, done, 'extra', 2, failed);
  expect(done).toHaveBeenCalledExactlyOnceWith({ a: 1 }, 'extra');
  expect(failed).not.toHaveBeenCalled();

  // An empty body is parsed as {}, which is truthy, so it counts as a reply.
  fetch.mockReturnValueOnce(answer(''));
  await Http.sendGetRequest(URL, done);
  expect(done).toHaveBeenLastCalledWith({}, undefined);
  expect(Http.reqList).toEqual({});
});

it('gives up after the last retry, or with the login that asked', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Builds a new Response per call, since a body can be read only once.
  fetch.mockImplementation(() => answer('', 500));
  const begin = Date.now();
  const end = Http.sendGetRequest(URL, done, undefined, 100, failed);
  await vi.runAllTimersAsync();
  await end;
  // One first try plus 100 retries makes 101 fetches, but a single failure call.
  expect([fetch.mock.calls.length, failed.mock.calls.length]).toEqual([101, 1]);
  // a login server that starts anew is back by then
  expect(Date.now() - begin).toBeGreaterThan(60_000);

  fetch.mockClear();
  const request = Http.sendGetRequest(URL, done, undefined, 100);
  // The request has already noted the old generation and called fetch before its first await, so
  // the change is noticed after the pause, ahead of a second fetch.
  game.loginGeneration++;
  await vi.runAllTimersAsync();
  await request;
  expect(fetch).toHaveBeenCalledOnce();
  expect(done).not.toHaveBeenCalled();
  expect(Http.reqList).toEqual({});
});

it('reads JSON for general requests, and tells when it cannot', async () => {
  fetch.mockReturnValueOnce(answer('{"a":1}'));
  await Http.getJson({ url: 'http://x', param: { b: 2 }, succ: done, fail: failed });
  expect(fetch.mock.calls[0][0]).toBe('http://x?b=2');
  expect(done).toHaveBeenCalledExactlyOnceWith({ a: 1 });

  fetch.mockReturnValueOnce(answer('no JSON')).mockReturnValueOnce(answer('', 404));
  await Http.getJson({ url: 'http://x', succ: done, fail: failed });
  await Http.getJson({ url: 'http://x', succ: done, fail: failed });
  // Status 200 with unreadable text passes the parser's error on; a 404 is never parsed and passes
  // its status.
  expect(failed.mock.calls).toEqual([[expect.any(SyntaxError)], [404]]);
  expect(done).toHaveBeenCalledOnce();
});
