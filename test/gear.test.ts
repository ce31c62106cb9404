/*
 * Holds two calculations of gear against each other: what the client's card data shows for a
 * piece, and what the server's strengthOf gives the hero who wears it. Each case lays one piece on
 * the same hero, adds the shown gains to him with attributesOf and expects the same result from
 * both. Role and hero are shared by all cases, so each has to take its piece off again.
 */
import { beforeAll, expect, it } from 'vitest';
import type { Common } from '../content/made/messages';
import { GEAR, HERO } from '../content/names';
import { attributesOf, type Gains } from '../content/rules/attributes';
import { type Family, gear } from '../server/game/goods/gear';
import { openContent } from './content';
import '../server/game/heroes/gear/gear_strength';
import { strengthOf } from '../server/game/heroes/strength';
import { members, team } from '../server/game/heroes/team';
import type { Role } from '../server/world/roles';
import { table } from '../server/world/tables';
import '../src/global';
import { data_mgr } from '../src/mgrs/data/data_mgr';
import { fakeKivra } from './fake_kivra';

const [SWORD, SEAL, PLAN, SPEAR, HORSE, SOUL, TRIGRAM, ADVISER] = [
  GEAR.dragonSword,
  GEAR.sevenTreasures,
  GEAR.emptyCity,
  GEAR.silverSpear,
  GEAR.xiliangHorse,
  GEAR.tigerSoul,
  50113,
  41501,
];
const POSITION = 2;

const role = { roleId: 1, sex: 1, job: 1, parts: {} } as unknown as Role;
/**
 * A function, because kivra is only put in place by beforeAll, after the table of cases has been
 * built. For the same reason the cases hold callbacks and not results.
 */
const cards = () => kivra.DataMgr.getDataInst('Card');

beforeAll(() => {
  openContent();
  const hero = team(role).heroes.find(({ pos }) => pos === POSITION)!;
  // he rides and fights with what was made for him
  Object.assign(hero, { id: HERO.maChao, lv: 30, star: 3 });
  // Taken after the hero was changed, so that the client's store tells of the same hero that the
  // server reckons with. Every other slice reads as empty.
  const slices: Record<string, object> = { groupData: { list: members(role) } };
  fakeKivra({ NewStore: { getData: (key: string) => slices[key] ?? {} }, DataMgr: new data_mgr() });
});

const lines = [
  { id: 1, type: 1, value: 80, percent: 1 },
  { id: 5, type: 7, value: 50, percent: 1 },
];

// The gains are pairs of type and value, which is why the equipment's objects are turned into
// pairs. Some pieces need two sources: the adviser's skill 4 comes straight from the table, and
// counts as nothing if its row has no attr.
it.each<[what: string, family: Family, piece: Partial<Common.Item>, shown: (piece: Common.Item) => Gains]>([
  [
    'equipment',
    'equipBag',
    { id: SWORD, streng: 30, refine: 12, pour: 3, lithosList: [{ type: 2, level: 4 }] },
    piece =>
      cards()
        .getEquipAllAttr(piece)
        .map(({ type, value }) => [type, value]),
  ],
  ['an ornament', 'clothBag', { id: SEAL, lv: 7 }, piece => cards().getAllErnamentsAttr([piece])],
  ['a silk bag', 'jewelyBag', { id: PLAN, lv: 7 }, piece => cards().getAllSilkbagAttr([piece])],
  [
    'a divine weapon',
    'weaponBag',
    { id: SPEAR, lv: 12, rank: 3, star: 2, refine: 4, attr: [6] },
    piece => [...cards().getGodAttr([piece]), ...cards().getSublimationAttr({ ...piece, attr: [5] }, true)],
  ],
  ['a mount', 'mountBag', { id: HORSE, lv: 3, rank: 6 }, piece => cards().getHorseAttr([piece])],
  [
    'a war soul',
    'soulBag',
    { id: SOUL, lv: 12, equipIndex: 3, randomAttr: lines },
    piece => [...cards().getSoulAllAttrData([piece]), ...(cards().getSoulData(piece).newAttr ?? [])],
  ],
  ['a trigram', 'arrangeBag', { id: TRIGRAM, randomAttr: lines }, piece => cards().getFormaAllAttrData([piece])],
  [
    'an adviser',
    'counsellorBag',
    { id: ADVISER, randomAttr: lines, randomSkill: [4] },
    piece => [...cards().getCounsellorAttr([piece]), ...(table('counsellorskill')[4].attr ?? [])],
  ],
])('what %s shows is what its hero fights with', (_what, family, fields, shown) => {
  const hero = team(role).heroes.find(({ pos }) => pos === POSITION)!;
  const unarmed = strengthOf(role, hero);
  // cardPos ties the piece to the hero. The fields come last, so the war soul's equipIndex of 3
  // replaces the 1.
  const piece = { uid: 1, cardPos: POSITION, equipIndex: 1, ...fields } as Common.Item;
  gear(role)[family] = [piece];
  const fought = strengthOf(role, hero);
  // Emptied before the expectations, so that a case that fails leaves no piece behind for the
  // next.
  gear(role)[family] = [];
  // Without this, a family that both sides overlook would pass as equal.
  expect(fought).not.toEqual(unarmed);
  expect(fought).toEqual(attributesOf(table('card')[hero.id], hero, shown(piece)));
});
