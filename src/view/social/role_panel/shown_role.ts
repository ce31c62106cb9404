/*
 * Brings the player and somebody else into one shape, so that tabs and slots can read either
 * without asking which it is. `ownRole` gathers from the data managers and the store, `otherRole`
 * from a single server message. Both get their gear through `wornBy`, which makes one reading
 * function per family.
 */
import type { Common, OtherPeople } from '../../../../content/made/messages';
import { WAITING } from '../../../global/rewards';

export type OtherRole = OtherPeople.MsgOtherPeopleDataRsp;
type Pieces = Common.Item[];

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** Whoever the panel shows: the player, or somebody else as the server tells of them. */
export interface ShownRole {
  isOther: boolean;
  facts: Partial<
    Pick<OtherRole, 'name' | 'aname' | 'allipos' | 'head' | 'racerank' | 'riselv' | 'title' | 'outfit' | 'office'>
  >;
  /**
   * A tab passes the `pos` of one of these heroes to `worn` to find his gear.
   */
  team: Common.Member[];
  lineup: readonly Common.Slot[];
  flags: readonly Common.Flag[];
  troops: { corpsLv?: number; list?: Pieces };
  /** What the hero at a position wears. */
  worn: Record<GearFamily, (position: number) => Pieces>;
}

/**
 * For each family, the field of the other player's message and the method of the card data that
 * reads it. `GearFamily` follows from the keys, so a new family begins here.
 */
const readers = {
  equipment: ['Equip', 'getEquipData'],
  ornaments: ['Cloth', 'getErnamentData'],
  silkBags: ['Jewely', 'getSilkBagData'],
  weapon: ['Weapon', 'getGodData'],
  mount: ['Mount', 'getHorseData'],
  souls: ['Soul', 'getSoulBagData'],
  advisers: ['Counsellor', 'getCounseBagData'],
  trigrams: ['Arrange', 'getFormaBagData'],
} as const;
export type GearFamily = keyof typeof readers;

function wornBy(other?: OtherRole): ShownRole['worn'] {
  const families = Object.entries(readers).map(([family, [field, reader]]) => {
    // Another player's gear is regrouped once, when the role is built. For the player this stays
    // undefined, and the reader is asked anew at each call.
    const groups = other && heroes().regroup(other[field]);
    return [family, (position: number) => heroes()[reader](position, groups)];
  });
  return Object.fromEntries(families);
}

/**
 * The later keys win over those of the role data. `office` counts the entries that are no longer
 * waiting: of three with one waiting it gives 2, and without a list it is undefined.
 */
export const ownFacts = (): ShownRole['facts'] => ({
  ...kivra.DataMgr.getDataInst('Role').getRoleData(),
  racerank: kivra.NewStore.getData('RaceInfo').rank,
  office: kivra.NewStore.getData('OfficialRank').awdStatus?.filter(({ status }) => status !== WAITING).length,
});

export function ownRole(): ShownRole {
  const { NewStore } = kivra;
  return {
    isOther: false,
    facts: ownFacts(),
    team: heroes().getGroupData().list ?? [],
    lineup: NewStore.getData('fightGroupData').list ?? [],
    flags: NewStore.getData('FlagData').list ?? [],
    troops: NewStore.getData('CorpsData'),
    worn: wornBy(),
  };
}

/**
 * Lists missing from the message become empty. `team` is a copy, so reordering it leaves the
 * message alone, and only the first entry of `Corps` is used.
 */
export function otherRole(other: OtherRole): ShownRole {
  const { group = [], fightGroup = [], flag = [], Corps = [] } = other;
  return {
    isOther: true,
    facts: other,
    team: [...group],
    lineup: fightGroup,
    flags: flag,
    troops: Corps[0] ?? {},
    worn: wornBy(other),
  };
}
