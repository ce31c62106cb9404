/*
 * Checks how links share the server's time: the timer for silent clients, the order of turns, and
 * the budgets of accounts and strangers. The first tests drive Link, Budget and turn directly; the
 * later ones open sockets to a running world and measure how long others wait. Those limits are in
 * real time and leave room for slow machines.
 */
import { EventEmitter, once } from 'node:events';
import { afterEach, expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { ask, connect, enter } from '../../../test/link';
import { useWorld } from '../../../test/world';
import { frame, pack, proto } from '../protocol';
import { Budget } from './budget';
import { Link } from './link';
import { turn } from './turns';

const stage = useWorld();
const TICK = pack(proto.System.MsgTickReq, { roleId: 0 });
const FIGHT = pack(proto.MainPass.MsgMainPassFightReq, {});

afterEach(() => {
  vi.useRealTimers();
});

test('a client that falls silent in the game is gone after half a minute', () => {
  // a budget that all strangers share would remember a time that has not come yet
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // The link calls pause and resume around its work and compares readyState with OPEN, so the fake
  // socket needs them all.
  const calls = { terminate: vi.fn(), send: vi.fn(), pause: vi.fn(), resume: vi.fn() };
  const socket = Object.assign(new EventEmitter(), { ...calls, readyState: 1, OPEN: 1 });
  const link = new Link(socket as unknown as WebSocket, { silent: false, catchUp: vi.fn() }, vi.fn());
  // Before the game a link may be silent for 600 seconds, so 300 do no harm.
  vi.advanceTimersByTime(300_000);
  link.expectHeartbeats();
  vi.advanceTimersByTime(29_000);
  // Any message starts the 30 seconds again: 29 more pass unharmed, and 2 more make 31.
  socket.emit('message', frame([TICK]));
  vi.advanceTimersByTime(29_000);
  expect(socket.terminate).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2000);
  expect(socket.terminate).toHaveBeenCalledOnce();
});

test('of many links the one comes first that has had least of the time', async () => {
  const order: string[] = [];
  const wait = async (name: string, had: number) => {
    const budget = new Budget();
    // Spent before the await, so all three are in the queue when the first turn is given, and the
    // order of calls does not decide.
    budget.spend(had);
    await turn(budget);
    order.push(name);
  };
  await Promise.all([wait('greedy', 50), wait('eager', 20), wait('modest', 1)]);
  expect(order).toEqual(['modest', 'eager', 'greedy']);
});

test('a wait makes up for time that was had, but not for being a stranger', () => {
  const [player, stranger] = [new Budget(), new Budget(1000)];
  for (const budget of [player, stranger]) budget.spend(50);
  const now = performance.now();
  expect(player.hadBy(now)).toBeGreaterThan(20);
  // A wait of 1000 ms makes up for 100 ms, more than the 50 spent, so the player is at 0. The
  // stranger's 1000 is a floor that no wait lowers.
  expect([player, stranger].map(budget => budget.hadBy(now - 1000))).toEqual([0, 1000]);
});

test('thousands who wait cost the others no time', async () => {
  const strangers = new Budget();
  const begin = performance.now();
  // They share one budget and so one queue: choosing who is next compares budgets, not the
  // thousands waiting.
  await Promise.all(Array.from({ length: 10_000 }, () => turn(strangers)));
  expect(performance.now() - begin).toBeLessThan(3000);
});

test('strangers share one part of the time, however often they connect', async () => {
  const { socket: player } = await enter(stage.world, 'zhaoyun');
  const strangers = await Promise.all(Array.from({ length: 30 }, () => connect(stage.world)));
  let served = 0;
  // Answers to a frame are sent together once it is done, so a message over 1000 bytes means that
  // a stranger's whole frame was served.
  for (const stranger of strangers) {
    // the first message greets
    stranger.on('message', ({ length }: Buffer) => (served += length > 1000 ? 1 : 0));
    // 300 messages are the largest batch a link accepts in one frame.
    stranger.send(frame(Array(300).fill(TICK)));
  }
  await ask(player, TICK);
  // The player's single request is answered before half of the strangers are through.
  expect(served).toBeLessThan(strangers.length / 2);
  for (const stranger of strangers) stranger.terminate();
});

test('links that nobody signs in on make room for others', async () => {
  const { socket: player } = await enter(stage.world, 'machao');
  const first = await connect(stage.world);
  // Listens before the others connect, or the close could be missed.
  const closed = once(first, 'close');
  const others = await Promise.all(Array.from({ length: 1000 }, () => connect(stage.world)));
  await closed;
  await ask(player, TICK);
  // The oldest link without an account has gone, while the thousand newer ones are open and the
  // signed-in player is still answered.
  expect(others.every(({ readyState, OPEN }) => readyState === OPEN)).toBe(true);
  for (const other of others) other.terminate();
});

test('whoever asks for thousands of battles holds up nobody else', async () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue();
  const { socket: greedy } = await enter(stage.world, 'lvbu');
  await ask(greedy, pack(proto.Login.MsgCreateRoleReq, { name: '吕布', job: 1, sex: 1 }));
  const { socket: other } = await enter(stage.world, 'diaochan');
  // Far above 300 messages, so this frame is dropped with a warning; the twenty after it are
  // within the limit and bring up to 6000 battles.
  greedy.send(frame(Array(8000).fill(FIGHT)));
  for (let round = 0; round < 20; round++) greedy.send(frame(Array(300).fill(FIGHT)));
  const waits: number[] = [];
  for (let round = 0; round < 30; round++) {
    const begin = performance.now();
    await ask(other, TICK);
    waits.push(performance.now() - begin);
  }
  // all of them together take seconds
  expect(Math.max(...waits)).toBeLessThan(500);
  // One warning for the one dropped frame.
  expect(log).toHaveBeenCalledOnce();

  // thrown out at work, it still hears the farewell
  const begin = performance.now();
  const closed = once(greedy, 'close');
  // Signing in again with the same account ends the older link, though it still has battles
  // waiting. The new link draws on the same budget, so it may have to wait for its turn.
  await enter(stage.world, 'lvbu');
  await closed;
  expect(performance.now() - begin).toBeLessThan(5000);
});
