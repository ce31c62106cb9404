import type { Common, OtherPeople } from '../../../content/made/messages';
import { dataOf, deepCopyObj } from '../../helpers/data';
import { HeroGear } from './card/hero_gear';

type Groups = readonly Common.GearPos[];
type GearSlice =
  'equipData' | 'ernamentData' | 'silkBagData' | 'godData' | 'horseData' | 'soulData' | 'formaData' | 'counseData';

/** The player's heroes, and what they wear. Copies are given, free to be changed. */
export class card_data extends HeroGear {
  // What the hero at a position wears; with groups, those of another player.
  readonly getEquipData = gearIn('equipData');
  /** Ornaments. */
  readonly getErnamentData = gearIn('ernamentData');
  readonly getSilkBagData = gearIn('silkBagData');
  /** The divine weapon. */
  readonly getGodData = gearIn('godData');
  /** The mount. */
  readonly getHorseData = gearIn('horseData');
  /** War souls. */
  readonly getSoulBagData = gearIn('soulData');
  /** Trigrams. */
  readonly getFormaBagData = gearIn('formaData');
  /** Advisers. */
  readonly getCounseBagData = gearIn('counseData');

  /** Keeps the gear of the player who is looked at, so that its sets can be counted. */
  setOtherData({ Weapon, Cloth, Jewely, Equip, Soul }: OtherPeople.MsgOtherPeopleDataRsp): void {
    globalThis.OtherData = {
      weapon: regroup(Weapon),
      cloth: regroup(Cloth),
      jewely: regroup(Jewely),
      equip: regroup(Equip),
      soul: regroup(Soul),
    };
  }
}

function gearIn(slice: GearSlice) {
  return (position: number, groups: Groups = kivra.NewStore.getData(slice).list ?? []): Common.Item[] =>
    deepCopyObj(dataOf(groups, 'cardPos', position)?.equipPos ?? []);
}

/** One group for each position: the server may send several. */
function regroup(groups: Groups = []): Common.GearPos[] {
  const positions = new Map<number, Common.GearPos>();
  for (const { cardPos, equipPos } of groups) {
    if (!equipPos) continue;
    const before = positions.get(cardPos)?.equipPos ?? [];
    positions.set(cardPos, { cardPos, equipPos: [...before, ...equipPos] });
  }
  return [...positions.values()];
}
