import { beforeEach, expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { asking, fakePlayer } from '../../../test/fake_player';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { flags } from './flags';
import { strengthOf } from './strength';
import { ownHero, power, setLevel, team } from './team';

const { Flag } = proto;
const [DRAGON, ATTACK] = [1, 2];

let player: Player;
let roll: number;

beforeEach(() => {
  roll = 0;
  player = fakePlayer({ random: () => roll });
  setLevel(ownHero(player.role), 61);
});

const give = (id: number, count: number) => trade(player, { give: [{ id, count }] });
const ask = asking(() => player);
const flag = () => flags(player.role).list[0];

test('a flag is paid for on each of its ways, and everybody is stronger by it', () => {
  const id = DRAGON;
  expect(() => ask(Flag.MsgFlagActiveReq, { id })).toThrow(Refusal);
  const before = power(player.role);
  give(ITEM.flagCloth, 12 + 53);
  ask(Flag.MsgFlagActiveReq, { id });
  const active = power(player.role);
  expect(active).toBeGreaterThan(before);
  expect(() => ask(Flag.MsgFlagActiveReq, { id })).toThrow(Refusal);
  ask(Flag.MsgFlagLvUpReq, { id });
  expect(owned(player, ITEM.flagCloth)).toBe(0);
  expect(power(player.role)).toBeGreaterThan(active);

  give(ITEM.flagSoul, 18 + 63);
  ask(Flag.MsgFlagSkillLvUpReq, { id });
  roll = 0.99;
  ask(Flag.MsgFlagSkillLvUpReq, { id });
  expect([flag().skillLv, owned(player, ITEM.flagSoul)]).toEqual([2, 0]);
});

test('a flag takes no more food than its next level needs', () => {
  give(ITEM.flagCloth, 12);
  ask(Flag.MsgFlagActiveReq, { id: DRAGON });
  const feed = () => ask(Flag.MsgFlagUpdateExpReq, { id: DRAGON });
  expect(feed).toThrow(Refusal);
  give(ITEM.drumstick, 4);
  feed();
  expect(flag()).toMatchObject({ strengLv: 0, strengExp: 40 });
  give(ITEM.drumstick, 109);
  feed();
  expect(flag()).toMatchObject({ strengLv: 1, strengExp: 0 });
  expect(owned(player, ITEM.drumstick)).toBe(7);
});

test('skills help whoever stands at the flag, and only better ones take the place of others', () => {
  give(ITEM.flagCloth, 12);
  ask(Flag.MsgFlagActiveReq, { id: DRAGON });
  for (const item of [ITEM.drumstick, ITEM.horn, ITEM.marshalOrder]) give(item, 7);
  const learn = (itemId: number) => ask(Flag.MsgAddSkillReq, { id: DRAGON, itemId });
  const attack = (uid: number) =>
    strengthOf(player.role, team(player.role).heroes.find(hero => hero.uid === uid)!)[ATTACK];
  for (let times = 0; times < 6; times++) learn(ITEM.drumstick);
  expect(() => learn(ITEM.drumstick)).toThrow(Refusal);
  learn(ITEM.marshalOrder);
  expect(
    flag()
      .skill?.map(({ itemId }) => itemId)
      .sort(),
  ).toEqual([...Array(5).fill(ITEM.drumstick), ITEM.marshalOrder]);
  expect(() => learn(ITEM.flagCloth)).toThrow(Refusal);

  const [{ uid, pos }, other] = team(player.role).lineup;
  const before = [attack(uid), attack(other.uid)];
  ask(Flag.MsgEquipFlagReq, { id: DRAGON, groupPos: pos });
  expect(attack(uid)).toBeCloseTo(before[0] * (1 + (40 + 5 * 5) / 10_000), 0);
  expect(attack(other.uid)).toBe(before[1]);
});
