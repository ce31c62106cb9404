import type { Common } from '../../../../content/made/messages';
import { BUTTON, SETTING } from '../../../../content/names';
import type { RatedAttributes } from '../../../../content/tables/forms';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { setting } from '../../../tables/setting';
import { GearType } from '../../heroes/team/gear_kinds';
import type { GearFamily, ShownRole } from './shown_role';

type Pieces = readonly Common.Item[];

export interface RoleTab {
  text: string;
  /** Texts over the attributes and under the hero. */
  titles?: readonly [attributes: number, gear: number];
  /** The function without which there is no such tab. */
  button?: number;
  gear?: {
    family: GearFamily;
    slots: number;
    /** What a slot for gear calls it; others lie in cells. */
    type?: GearType;
  };
  /** What is listed below the hero. */
  attributes?(role: ShownRole, hero: Common.Member): RatedAttributes;
}

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** How many stars the slot for a war soul waits for, from 1. */
export const starsFor = (slot = 1): number => Number(setting(SETTING.soulStars, [])[slot - 1] ?? 0);

const gearTab = (
  text: string,
  titles: RoleTab['titles'],
  button: number | undefined,
  gear: NonNullable<RoleTab['gear']>,
  add: (pieces: Pieces, hero: Common.Member) => RatedAttributes,
): RoleTab => ({
  text,
  titles,
  button,
  gear,
  attributes: ({ worn }, hero) => add(worn[gear.family](hero.pos), hero),
});

/** In the order in which they stand there; the first one has the hero's own sheet. */
export const ROLE_TABS: readonly RoleTab[] = [
  { text: '属性', titles: [1001523, 1001524], gear: { family: 'equipment', slots: 4, type: GearType.Equipment } },
  gearTab(
    '饰品',
    [1001525, 1001526],
    BUTTON.ornaments,
    { family: 'ornaments', slots: 4, type: GearType.Ornament },
    pieces => heroes().getAllErnamentsAttr(pieces),
  ),
  gearTab(
    '锦囊',
    [1001533, 1001527],
    BUTTON.silkBags,
    { family: 'silkBags', slots: 6, type: GearType.SilkBag },
    pieces => heroes().getAllSilkbagAttr(pieces),
  ),
  gearTab('神兵', [1001040, 1001528], BUTTON.weapons, { family: 'weapon', slots: 1, type: GearType.Weapon }, pieces =>
    heroes().getGodAttr(pieces),
  ),
  gearTab('坐骑', [1001031, 1001529], BUTTON.mounts, { family: 'mount', slots: 1, type: GearType.Mount }, pieces =>
    heroes().getHorseAttr(pieces),
  ),
  gearTab(
    '战魂',
    [1001530, 1001531],
    BUTTON.souls,
    { family: 'souls', slots: 6, type: GearType.Soul },
    (pieces, { star }) => heroes().getSoulAttr(pieces.filter(({ equipIndex }) => star >= starsFor(equipIndex))),
  ),
  { text: '阵容' },
  { text: '战旗', titles: [1002220, 1002218], button: BUTTON.flags, attributes: ({ flags }) => flagGains(flags) },
  gearTab('军师', [1002754, 1002753], BUTTON.advisers, { family: 'advisers', slots: 2 }, pieces =>
    heroes().getCounsellorAttr(pieces),
  ),
  {
    text: '兵种',
    titles: [1002914, 1002931],
    button: BUTTON.troops,
    attributes: ({ troops }) => Config('corps')?.[troops.corpsLv || 1]?.initial ?? [],
  },
  gearTab('阵法', [1001523, 1002543], BUTTON.trigrams, { family: 'trigrams', slots: 4 }, pieces =>
    heroes().getFormaAllAttrData(pieces),
  ),
];

/** What the flags in the line-up give by their levels and by what they were fed. */
function flagGains(flags: readonly Common.Flag[]): RatedAttributes {
  const placed = flags.filter(({ id, groupPos }) => id && groupPos);
  const gains = placed.flatMap(({ id, flagLv = 0, strengLv = 0 }) => [
    ...(rowWith('flag', { flagid: id, lv: flagLv })?.numattr ?? []),
    ...(rowWith('flagexp', { flagid: id, lv: strengLv })?.numattr ?? []),
  ]);
  return heroes()._getSameList(gains);
}
