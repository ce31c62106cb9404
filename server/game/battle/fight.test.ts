import { expect, test } from 'vitest';
import type { Common } from '../../../content/made/messages';
import { HERO } from '../../../content/names';
import { Attribute, UNTRAINED } from '../../../content/rules/attributes';
import { followReport } from '../../../test/follow_report';
import { dice } from '../../world/random';
import { fight, Result } from './fight';
import { type Fighter, survivors } from './fighter';
import { heroAt } from './lineups';
import { defendersOf } from './stages';
import { damageDone } from './tally';

const [IN_PLACE, ATTACK, WAIT] = [1, 2, 3];
const CAMPAIGN = 1;

const heroes = (lv: number, ...cards: number[]) =>
  cards.map((card, place) => heroAt(place + 1, card, { ...UNTRAINED, lv }));

function battleFor(stage: number, own: Fighter[], seed: number): Common.Report {
  const [first, ...waves] = defendersOf(stage);
  return fight(own, first, { type: CAMPAIGN, random: dice(seed), waves }).report;
}

const actionsOf = ({ flowList = [] }: Common.Report) => flowList.flatMap(({ flowList: each = [] }) => each);

test.each([1, 12, 40, 100])('the report of stage %i can be acted out, and ends as it says', stage => {
  for (const [seed, level] of [stage / 4, stage, stage * 2].entries()) {
    const report = battleFor(
      stage,
      heroes(
        Math.ceil(level),
        HERO.ownGuard,
        HERO.ganNing,
        HERO.sunShangxiang,
        HERO.xiahouDun,
        HERO.diaoChan,
        HERO.maChao,
      ),
      seed,
    );
    const { own, others } = followReport(report);
    expect(report.result === Result.Won).toBe(others === 0);
    expect(own + others).toBeGreaterThan(0);
  }
});

test('the same dice make the same battle', () => {
  const battle = (seed: number) => JSON.stringify(battleFor(3, heroes(1, HERO.ownSpear, HERO.ganNing), seed));
  expect(battle(5)).toBe(battle(5));
  expect(battle(5)).not.toBe(battle(6));
});

// what a new player has, and with heroes who were drawn
const TEAMS = {
  3: [HERO.ganNing, HERO.sunShangxiang],
  6: [HERO.ganNing, HERO.sunShangxiang, HERO.xiahouDun, HERO.diaoChan, HERO.maChao],
};
test.each<[stage: number, size: 3 | 6, lost: number, won: number]>([
  // untrained heroes get through the first stages
  [5, 3, 0, 1],
  [7, 3, 0, 1],
  [12, 3, 1, 6],
  [16, 6, 2, 13],
  [20, 6, 12, 40],
  [30, 6, 25, 60],
  [40, 6, 45, 80],
])('stage %i is won by %i heroes not at level %i, but at level %i', (stage, size, lost, won) => {
  const victories = (level: number) => {
    const leaders = [HERO.ownSpear, HERO.ownGuard, HERO.ownArcher, HERO.ownSage];
    const reports = leaders.map(leader => battleFor(stage, heroes(level, leader, ...TEAMS[size]), leader));
    const rounds = reports.map(({ flowList = [] }) => flowList.length);
    // long enough to be seen, and no longer
    expect(Math.min(...rounds)).toBeGreaterThanOrEqual(3);
    expect(Math.max(...rounds)).toBeLessThanOrEqual(10);
    return reports.filter(({ result }) => result === Result.Won).length;
  };
  if (lost) expect(victories(lost)).toBeLessThanOrEqual(1);
  expect(victories(won)).toBe(4);
});

const dummy = (pos: number, attributes: Fighter['attributes'] = {}): Fighter => ({
  pos,
  look: { imageId: 0, name: '', job: 0, quality: 0, lv: 0, owner: false },
  attributes: { [Attribute.HitPoints]: 1e6, [Attribute.Attack]: 1000, [Attribute.Body]: 1, ...attributes },
  skills: [12, 11],
});
/** Acts first, and begins with its ultimate skill. */
const master = (card: number, attributes: Fighter['attributes'] = {}): Fighter => ({
  ...dummy(2, { [Attribute.Body]: 2, [Attribute.Energy]: 500, ...attributes }),
  skills: [card * 10 + 1, card * 10 + 2],
});

const usual = () => ({ type: CAMPAIGN, random: dice(1) });
const battle = (own: Fighter[], other: Fighter[]) => fight(own, other, usual()).report;

test.each<[skill: string, card: number, first: number[], buff?: number]>([
  ['strikes a line', HERO.ownSpear, [2, 5]],
  ['burns everybody', HERO.ownSage, [2, 1, 3, 5, 4, 6], 1002],
  ['strikes one in the back row', HERO.huangZhong, [5]],
  ['stuns the front row', HERO.zhangFei, [2, 1, 3], 1006],
  ['silences', HERO.caoCao, [2, 1, 3, 5, 4, 6], 1008],
])('an ultimate skill %s', (_what, card, positions, buff) => {
  const enemies = [1, 2, 3, 4, 5, 6].map(pos => dummy(pos));
  const [{ tarSidePos = [] }] = actionsOf(battle([master(card)], enemies));
  expect(tarSidePos.map(({ pos }) => pos)).toEqual(positions);
  expect(tarSidePos.every(({ buffList = [] }) => buffList.some(({ id }) => id === buff))).toBe(!!buff);
});

test('the stunned wait once, the burning lose hit points at their turns', () => {
  const [stun, burn] = [HERO.zhangFei, HERO.ownSage].map(card => actionsOf(battle([master(card)], [dummy(2)])));
  expect(stun.slice(1, 4).map(({ originType }) => originType)).toEqual([WAIT, ATTACK, ATTACK]);
  // its icon ends with the turn that was lost
  expect(stun[0].tarSidePos![0].buffList).toContainEqual(expect.objectContaining({ id: 1006, cd: 2 }));
  const [{ tarSidePos: hit }, { id, originType, tarSidePos: burnt }] = burn;
  expect([id, originType, hit![0].value - burnt![0].value]).toEqual([2, IN_PLACE, 250]);
});

test('the disheartened strike less hard, and the exposed lose half of their defence', () => {
  /** Hit points that the next blow takes, after such a skill. */
  const nextBlow = (card: number, target: Fighter, side: number) => {
    const actions = actionsOf(battle([master(card, { [Attribute.Crit]: 0 }), dummy(1)], [target]));
    const hits = actions.flatMap(({ tarSidePos = [] }) => tarSidePos.filter(hit => hit.side === side));
    const [before, after] = side === 2 ? hits.map(({ value }) => value) : [1e6, hits[0].value];
    return before - after;
  };
  expect(nextBlow(HERO.zhangBao, dummy(2), 1)).toBeCloseTo(800, -2);
  expect(nextBlow(HERO.yuanShu, dummy(2, { [Attribute.Defence]: 1000 }), 2)).toBeCloseTo(667, -2);
});

test('a guard takes two whole blows, a shield as much as it has', () => {
  const own = (card: number) => [master(card, { [Attribute.Crit]: 0 })];
  const valuesOf = (card: number) =>
    actionsOf(battle(own(card), [dummy(2)]))
      .flatMap(({ originType, tarSidePos = [] }) => (originType === ATTACK ? tarSidePos : []))
      .filter(({ side }) => side === 1)
      .slice(0, 4)
      .map(({ value }) => Math.round((1e6 - value) / 500));
  // what it gives itself comes first in the list
  expect(valuesOf(HERO.dianWei)).toEqual([0, 0, 0, 2]);
  expect(valuesOf(HERO.ownGuard)).toEqual([0, 0, 1, 2]);
});

test('waves come one after the other, and all the damage counts', () => {
  const weak = dummy(1, { [Attribute.HitPoints]: 10 });
  const { report } = fight([dummy(1)], [weak], { ...usual(), waves: [[weak], [weak, dummy(2)]] });
  expect(report.flowList!.map(({ count }) => count).slice(0, 4)).toEqual([1, 1, 1, 2]);
  expect(report.flowList).toHaveLength(2 + 20);
  expect(report.result).toBe(Result.Lost);
  const last = actionsOf(report).flatMap(({ tarSidePos = [] }) => tarSidePos.filter(({ side }) => side === 2));
  expect(damageDone(report)).toBe(30 + 1e6 - last.at(-1)!.value);
});

const { Attack, Crit, HealingUp, HealedUp, Block, BlockBreak, Drain, Thorns } = Attribute;
const { Control, ControlResist, HeroDamageUp, HeroDamageDown } = Attribute;

/** What the first blow, of a hero, does to both: hit points taken from the target, and gained by the attacker. */
function firstBlow(own: Fighter['attributes'], other: Fighter['attributes'], job = 1): [number, number] {
  const hero = { ...dummy(1, { [Attribute.Body]: 2, [Crit]: 0, ...own }), hp: 5e5 };
  const target = dummy(1, other);
  target.look = { ...target.look, job };
  hero.look = { ...hero.look, job: 1 };
  const [{ tarSidePos = [] }] = actionsOf(fight([hero], [target], { type: CAMPAIGN, random: () => 0.5 }).report);
  const [hit, self] = tarSidePos;
  return [1e6 - hit.value, (self?.value ?? 5e5) - 5e5];
}

test.each<[what: string, own: Fighter['attributes'], other: Fighter['attributes'], taken: number, gained: number]>([
  ['a blow', {}, {}, 1000, 0],
  ['a parried one', {}, { [Block]: 9000 }, 500, 0],
  ['one that breaks through', { [BlockBreak]: 5000 }, { [Block]: 9000 }, 1000, 0],
  ['one that heals', { [Drain]: 2000 }, {}, 1000, 200],
  ['one that hurts who strikes', {}, { [Thorns]: 3000 }, 1000, -300],
  ['one against a hero', { [HeroDamageUp]: 5000 }, {}, 1500, 0],
  ['one by a hero', {}, { [HeroDamageDown]: 5000 }, 500, 0],
])('attributes count: %s', (_what, own, other, taken, gained) => {
  expect(firstBlow(own, other)).toEqual([taken, gained]);
});

test('what counts among heroes does not count against soldiers', () => {
  expect(firstBlow({ [HeroDamageUp]: 5000 }, {}, 0)).toEqual([1000, 0]);
});

test('healing can be better on both sides, and control can be resisted', () => {
  const healer = master(HERO.liuBei, { [Attack]: 1000, [HealingUp]: 5000 });
  const [{ tarSidePos: healed = [] }] = actionsOf(
    battle([healer, { ...dummy(1, { [HealedUp]: 2500 }), hp: 10 }], [dummy(1)]),
  );
  expect(healed.find(({ pos }) => pos === 1)!.value).toBe(10 + 2300 * 1.75);
  const stunned = (control: number) => {
    const first = actionsOf(
      battle([master(HERO.zhangFei, { [Control]: control })], [dummy(2, { [ControlResist]: 10_000 })]),
    )[0];
    return first.tarSidePos![0].buffList?.some(({ id }) => id === 1006);
  };
  expect([stunned(0), stunned(10_000)]).toEqual([false, true]);
});

test('who survives goes on as he is, and a boss need not fall', () => {
  const boss = dummy(2, { [Attack]: 0 });
  const options = { ...usual(), isVictory: () => true };
  const { report, own, other } = fight(
    [
      { ...dummy(1), machine: 3 },
      { ...dummy(2), hp: 0 },
    ],
    [boss],
    options,
  );
  expect(report).toMatchObject({ result: Result.Won, gearList: [3, 0] });
  expect(other[0].hp).toBeLessThan(1e6);
  const next = fight(survivors([dummy(1), dummy(2), dummy(3)], own), survivors([boss], other), usual()).report;
  expect(next.beginInfo).toMatchObject([
    { pos: 1, hp: own[0].hp, energy: own[0].energy },
    { pos: 3, hp: 1e6 },
    other[0],
  ]);
});
