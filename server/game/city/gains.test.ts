import { beforeEach, expect, test } from 'vitest';
import { CURRENCY, ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { asking, fakePlayer } from '../../../test/fake_player';
import { newsSince } from '../arrival';
import { owned, trade } from '../goods/trade';
import { strengthOf } from '../heroes/strength';
import { ownHero } from '../heroes/team';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './paintings';
import './temple';

const { MainCity } = proto;
const [DRAGON, PEACH_GARDEN, RED_CLIFF] = [1, 1, 2];

let player: Player;

beforeEach(() => {
  player = fakePlayer({});
  campaign(player.role).passLv = 104;
});

const ask = asking(() => player);
const strength = (attribute: Attribute) => strengthOf(player.role, ownHero(player.role))[attribute] ?? 0;

test('each blessing raises what all heroes have, for points', () => {
  const before = strength(Attribute.Attack);
  const bless = () => ask(MainCity.MsgBlessReq, { type: DRAGON });
  expect(bless).toThrow(Refusal);
  trade(player, { give: [{ id: CURRENCY.blessing, count: 382 + 1370 }] });
  bless();
  bless();
  expect(player.send).toHaveBeenCalledWith(MainCity.MsgBlessRsp, { type: DRAGON, lv: 2 });
  expect(strength(Attribute.Attack)).toBeCloseTo(before * 1.02);
  expect(owned(player, CURRENCY.blessing)).toBe(0);
  expect(() => ask(MainCity.MsgBlessReq, { type: 7 })).toThrow(Refusal);
});

test('paintings come with their stages; all of them help, and the one that is shown a little more', () => {
  const learnNews = () => {
    for (const tell of newsSince(0, player)) tell(player);
  };
  learnNews();
  expect(player.send).toHaveBeenCalledWith(MainCity.MsgActivePaintRsp, { id: PEACH_GARDEN });
  expect(newsSince(0, player)).toEqual([]);
  expect(() => ask(MainCity.MsgSelectPaintReq, { id: RED_CLIFF })).toThrow(Refusal);

  const [attack, crit] = [strength(Attribute.Attack), strength(Attribute.Crit)];
  trade(player, { give: [{ id: ITEM.paintingSilk, count: 29 }] });
  ask(MainCity.MsgPaintLvUpReq, { id: PEACH_GARDEN });
  expect(() => ask(MainCity.MsgPaintLvUpReq, { id: PEACH_GARDEN })).toThrow(Refusal);
  expect(strength(Attribute.Attack)).toBeGreaterThan(attack);
  ask(MainCity.MsgSelectPaintReq, { id: PEACH_GARDEN });
  expect(strength(Attribute.Crit)).toBe(crit + 110);

  campaign(player.role).passLv = 110;
  learnNews();
  ask(MainCity.MsgSelectPaintReq, { id: RED_CLIFF });
  expect(strength(Attribute.Crit)).toBe(crit);
});
