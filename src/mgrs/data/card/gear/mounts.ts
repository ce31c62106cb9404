/*
 * Works out what mounts and divine weapons give, and builds the texts that show it. One set of
 * functions serves both, since the flag picks the table and the rows have the same shape. The
 * wearer is looked up by the gear's position, because some gains and the colours of the linked
 * heroes depend on who wears it. Totals run from the single piece through the merging helper,
 * while the parts are a table column multiplied by a level.
 */
import { times } from '../../../../../content/rules/attributes';
import { lastReached, mountGains, sublimation } from '../../../../../content/rules/gear';
import type { Attributes, RatedAttributes, StepAttributes } from '../../../../../content/tables/forms';
import type { WeaponRow } from '../../../../../content/tables/gear/gear.rows';
import type { GearRecord } from '../../../../global/attributes';
import { i18n } from '../../../../helpers/i18n';
import { getValueColor } from '../../../../helpers/texts/colors';
import { merged, setOneString } from '../../../../helpers/things/attributes';
import { Config } from '../../../../tables/config';

/** Mounts and divine weapons are alike: the last argument of all these tells that a weapon is meant. */
type IsWeapon = number | boolean;
/**
 * The names don't show which level belongs to which column: the full sum in HeroGear multiplies
 * lvattr by the rank and cultureattr by lv.
 */
type Gains = 'lvattr' | 'starattr' | 'refineattr' | 'cultureattr';

const TEXT = { none: 1001693, linked: 1002261, unlinked: 1002209 };
const NO_LINK_COLOR = '#7993a3';
const [MET, MISSED] = [1, 5];

const rowOf = (id: number, isWeapon: IsWeapon): WeaponRow | undefined => Config(isWeapon ? 'weapon' : 'mount')?.[id];
/**
 * Gear without a position is looked up at position 0; callers allow for no hero being found.
 */
const wearerOf = ({ cardPos = 0 }: GearRecord) => kivra.DataMgr.getDataInst('Card').getcardByPos(cardPos);
const colored = (text: string, color: string) => `<color=${color}>${text}</color>`;
/**
 * Takes any value and goes by its truthiness, so a list of attributes can be passed as well as a
 * boolean.
 */
const colorOf = (isMet: unknown) => getValueColor(isMet ? MET : MISSED).bright ?? '';

// ---- all that it gives

export const getAttrWepon = (gear: GearRecord, isWeapon: IsWeapon): Attributes =>
  mountGains(rowOf(gear.id, isWeapon), gear, wearerOf(gear)?.id);

/**
 * The 0 fills the third place, which merged expects and the gains of a single piece lack.
 */
const totals = (pieces: readonly GearRecord[], isWeapon: boolean): RatedAttributes =>
  merged(pieces.flatMap(gear => getAttrWepon(gear, isWeapon).map(([id, value]) => [id, value, 0] as const)));

export const getHorseAttr = (mounts: readonly GearRecord[]): RatedAttributes => totals(mounts, false);
export const getGodAttr = (weapons: readonly GearRecord[]): RatedAttributes => totals(weapons, true);

// ---- its parts

export const getMountAttrUp = (id: number, level: number, column: Gains, isWeapon: IsWeapon): RatedAttributes =>
  times(rowOf(id, isWeapon)?.[column], level);

export function getNowAndNextMountData(
  gear: GearRecord,
  field: 'rank' | 'star' | 'refine' | 'lv',
  column: Gains,
  isWeapon: IsWeapon,
) {
  // The field and the column are chosen apart, so the caller must pair them rightly. For a star
  // level of 2 the column is taken times 2 and times 3. No cap is checked, so a next value comes
  // back at the top level too.
  const { id, [field]: level = 0 } = gear;
  return {
    nowData: getMountAttrUp(id, level, column, isWeapon),
    nextData: getMountAttrUp(id, level + 1, column, isWeapon),
  };
}

export const getCultureUp = ({ id, lv = 0 }: GearRecord, isWeapon: IsWeapon): RatedAttributes =>
  getMountAttrUp(id, lv, 'cultureattr', isWeapon);

/** What the next step of sublimation leads to. */
export const getSublimationAttr = (gear: GearRecord, isWeapon: IsWeapon): RatedAttributes =>
  Config(isWeapon ? 'weaponraise' : 'mountraise')?.[sublimation(gear) + 1]?.allattr ?? [];

// ---- talent and character

export const getMountTalentStr = ({ id, rank }: GearRecord, isWeapon: IsWeapon) =>
  stepAt(rowOf(id, isWeapon)?.talent, rank);
export const getMountCharStr = ({ id, rank }: GearRecord, isWeapon: IsWeapon) =>
  stepAt(rowOf(id, isWeapon)?.char, rank);

/** The next step that a rank brings, else the last one; `nowData` is what the rank has brought. */
function stepAt(steps: StepAttributes = [], rank = 0) {
  // Steps must stand in rising order. With thresholds 5, 10 and 15, rank 10 leads to the step of
  // 15, as an equal threshold counts as reached; rank 15 finds none, so the last step is shown
  // with enough set.
  const next = steps.findIndex(([threshold]) => threshold > rank);
  const enough = next < 0;
  const index = enough ? steps.length - 1 : next;
  // An empty list gives index -1, and the defaults then leave level 0 and no attribute.
  const [level = 0, ...attribute] = steps[index] ?? [];
  const [nowData] = lastReached(steps, rank);
  return { string: setOneString(attribute as unknown as RatedAttributes[number]), index, level, enough, nowData };
}

// ---- the heroes that it is made for

export function boolFetterAdd({ linkcard, linkattr }: WeaponRow, hero?: { id: number } | null) {
  // Gives the linked attributes themselves rather than true, so a row without them counts as not
  // linked.
  return !!hero && !!linkcard?.includes(hero.id) && linkattr;
}

/** Their names, and whether one of them wears it. */
export function getMountFetter(gear: GearRecord, isWeapon: IsWeapon, isBrief: number | boolean = false): string {
  const { linkcard = [] } = rowOf(gear.id, isWeapon) ?? {};
  if (!linkcard.length) return noLink();
  const wearer = wearerOf(gear)?.id;
  // Each name is coloured by itself: only the wearer's own gets the colour for met, the others
  // that for missed.
  const names = linkcard.map(id => colored(`${Config('card')?.[id]?.name ?? ''} `, colorOf(id === wearer)));
  const isLinked = linkcard.includes(wearer ?? 0);
  const state = colored(`(${i18n(isLinked ? TEXT.linked : TEXT.unlinked)})`, colorOf(isLinked));
  // The brief form leaves out the state in brackets and keeps the coloured names.
  return names.join('') + (isBrief ? '' : state);
}

/** What it gives to one of them. */
export function getMountFetterAdd(gear: GearRecord, isWeapon: IsWeapon): string {
  const row = rowOf(gear.id, isWeapon);
  if (!row?.linkcard?.length) return noLink();
  // The gains are listed even if no linked hero wears it; only the colour tells whether they
  // count.
  const color = colorOf(boolFetterAdd(row, wearerOf(gear)));
  return (row.linkattr ?? []).map(attribute => `${setOneString(attribute, [color, color])} `).join('');
}

const noLink = () => colored(`(${i18n(TEXT.none)})`, NO_LINK_COLOR);
