/*
 * Plays one tournament from the fights for seats to the finals and on into the next, through
 * requests and commands against a test world. The tests share that world and build on each other,
 * so their order matters: each begins where the last one left the clock and the seats.
 */
import { beforeAll, expect, test } from 'vitest';
import type { FightParty as Messages } from '../../../../content/made/messages';
import { MIGHT } from '../../../../test/might';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { Result } from '../../battle/fight';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { FightParty, History } = proto;
// Only the champion gets this might, which the later tests need: he has to win his fights and the
// first group.
strengthen(({ name }) => (name === '吕奉先' ? MIGHT : []));

const stage = useWorld({ testers: ['吕奉先', '路人'] });
let champion: Role;
let passer: Role;

beforeAll(async () => {
  [champion, passer] = [await stage.startRole('吕奉先'), await stage.startRole('路人')];
  for (const role of [champion, passer]) await role.command('setpass 120');
});

const seats = async () => (await champion.ask(FightParty.MsgFirstListReq)).MsgFirstListRsp!.list!;
/**
 * Gives back the whole answer, so a refusal can be compared just like a battle.
 */
const challenge = (role: Role, rank: number) => role.ask(FightParty.MsgFirstFightReq, { rank });
const winners = async () => (await champion.ask(FightParty.MsgGetFirstWinReq)).MsgGetFirstWinRsp!;
const groups = async () => {
  const { MsgLastRankRsp } = await champion.ask(FightParty.MsgLastRankReq);
  return (MsgLastRankRsp as Messages.MsgLastRankRsp).list!;
};

test('it is held on a server on which nobody has played before', async () => {
  await winners();
  expect(await seats()).not.toEqual([]);
});

test('seats are fought for by day, by the people of the world, too', async () => {
  await champion.command('zerorefresh 1');
  expect(await challenge(champion, 1)).toEqual(refused(ErrorId.Over));
  await champion.command('tournament');

  expect(await challenge(passer, 1)).toMatchObject({ MsgBattleRsp: { type: 22, result: 1 } });
  const [{ roleId: rival }] = await seats();
  // Winning here gives him seat 3, as the refusal of the same seat right after shows.
  expect(await challenge(champion, 3)).toMatchObject({ MsgBattleRsp: { result: 2 } });
  expect(await challenge(champion, 3)).toEqual(refused(ErrorId.Owned));
  await challenge(champion, 1);
  // Two seats are held by now. The rival, who headed the list before, stands on the seat that the
  // champion left: they have changed places.
  expect(await seats()).toMatchObject([
    { rank: 1, name: '吕奉先' },
    { rank: 3, roleId: rival },
  ]);
  // He holds seat 1 now, yet seat 3 is refused as well: a holder cannot fight for a seat behind
  // his own.
  expect(await challenge(champion, 3)).toEqual(refused(ErrorId.Owned));
  // There are eight seats, so 9 does not exist.
  expect(await challenge(champion, 9)).toEqual(refused(ErrorId.Missing));

  await champion.command('settime 17:50');
  const list = await seats();
  expect(list.map(({ rank }) => rank)).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(list[0].name).toBe('吕奉先');
});

test('the best go on to three finals, of which every battle can be seen again', async () => {
  await champion.command('tournament');
  expect(await challenge(champion, 2)).toEqual(refused(ErrorId.Over));
  await champion.command('settime 18:30');
  await stage.restart();
  // The role from before the restart is replaced by a freshly started one, which the last test
  // uses too.
  champion = await stage.startRole('吕奉先');
  await champion.command('tournament');
  const { MsgLastListRsp } = await champion.ask(FightParty.MsgLastListReq);
  // Three groups of 16.
  expect(MsgLastListRsp!.list).toHaveLength(48);
  expect(await winners()).toMatchObject({ name: '' });

  await champion.command('tournament');
  const finals = await groups();
  // Counting distinct `pos` values shows that no place in a bracket is taken twice.
  expect(finals.map(({ group, list }) => [group, new Set(list!.map(({ pos }) => pos)).size])).toEqual([
    [1, 16],
    [2, 16],
    [3, 16],
  ]);
  // This answer puts the best last, unlike the stored lists. Both finalists carry the battles of
  // the same final.
  const [second, first] = finals[0].list!.slice(-2);
  expect(first).toMatchObject({ name: '吕奉先', hisData: second.hisData });
  for (const { name, hisData } of finals[2].list!.slice(0, -1)) {
    let losses = 0;
    for (const hisId of hisData!) {
      const { MsgBattleHisInfoRsp: battle } = await champion.ask(History.MsgBattleHisInfoReq, { hisId });
      // The result is told from the side of the one named in the battle, so it is turned round
      // when that is the opponent.
      if (battle!.result === (battle!.name === name ? Result.Lost : Result.Won)) losses++;
    }
    // Whoever is out has lost exactly two battles of his last match.
    expect(losses).toBe(2);
  }
  expect(await winners()).toMatchObject({ name: '吕奉先' });
});

test('it goes on while nobody is there', async () => {
  await champion.command('zerorefresh 30');
  expect(await groups()).toHaveLength(3);
  expect(await winners()).toMatchObject({ name: '吕奉先', oldName: '吕奉先' });
  await champion.command('tournament');
  // A new tournament has begun: it has no champion yet, but remembers the former one.
  expect(await winners()).toMatchObject({ name: '', oldName: '吕奉先' });
  expect(await champion.ask(FightParty.MsgFirstListReq)).toEqual({ MsgFirstListRsp: {} });
});
