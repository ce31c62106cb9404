/*
 * Checks which requests are kept for sending again, using reply ids that are the request id plus
 * 100. Each test starts with an empty store and the same account, server and role, which together
 * make up the owner of a request.
 */
import { beforeEach, expect, it } from 'vitest';
import type { RequestPair } from '../../newStore';
import { SavedRequests } from './saved_requests';

const request = (id: number, body = {}): RequestPair => [{ id, back: id + 100 }, body];
let saved: SavedRequests;
const again = () => saved.takeAgain().map(({ pair }) => pair);

beforeEach(() => {
  Object.assign(globalThis, { Account: 'a', ServerId: 1, RoleId: 7 });
  saved = new SavedRequests();
});

it('keeps the latest request an id until its reply comes, and gives them back by rising id', () => {
  saved.save(request(9), true);
  saved.save(request(2, { first: true }), true);
  saved.save(request(2), true);
  saved.save(request(5), true);
  saved.save([{ id: 3 }, {}], true);
  saved.settle(105);
  // 5 was settled by reply 105 and 3 expects no reply. 9 was saved first, yet integer keys are
  // listed in rising order.
  expect(again()).toEqual([request(2), request(9)]);
});

it('gives each request a number of its own, which it keeps when it is sent again', () => {
  const [one, other] = [saved.save(request(1), true), saved.save(request(2), false)];
  // Holds even within one millisecond, as the number is at least the previous one plus 1.
  expect(other.number).toBeGreaterThan(one.number!);
  expect(new SavedRequests().save(request(1), true).number).toBeGreaterThanOrEqual(one.number!);
  expect(saved.takeAgain().map(({ number }) => number)).toEqual([one.number, other.number]);
});

it('drops what belongs to another account, server or role', () => {
  saved.save(request(1), true);
  globalThis.RoleId = 8;
  saved.save(request(2), true);
  expect(again()).toEqual([request(2)]);
});

it('forgets what an answered heartbeat has overtaken, but nothing that has not gone out since', () => {
  // No heartbeat is out yet, so this answer must not be counted.
  saved.beatAnswered();
  saved.save(request(1), true);
  saved.save(request(2), false);
  saved.beatSent();
  saved.save(request(3), true);
  saved.beatAnswered();
  // One answer forgets requests with a beat below 1: request 1 has 0, request 3 has 1, and the
  // unsent 2 has NaN, which compares false.
  expect(again()).toEqual([request(2), request(3)]);
  saved.linkLost();
  saved.beatSent();
  saved.beatAnswered();
  expect(saved.takeAgain()).toHaveLength(2);
});
