import { SETTING } from '../../../../content/names';
import type { AttributeValue } from '../../../global/attributes';
import { getItemDataAtStr, type RewardDefinition, type RewardEntry } from '../../../helpers/things/rewards';
import { isBelow } from '../../../mgrs/data/card/badges/costs';
import { equipmentStep } from '../../../mgrs/data/card/badges/pieces';
import { rowWith } from '../../../tables/row_with';
import type { Piece } from './piece_after';

export type Gem = NonNullable<Piece['lithosList']>[number];

/** How far a piece has come on one of its tracks. */
export interface Growth {
  now: readonly AttributeValue[];
  /** With one more step. */
  next: readonly AttributeValue[];
  /** What that step costs. */
  costs: RewardEntry<number>[];
  isFull: boolean;
  /** The player can pay for it. */
  canRaise: boolean;
}

interface Track {
  /** Where its highest step stands. */
  cap: number;
  steps: 'equipmentlv' | 'equiprefine' | 'equipirri';
  canRaise: 'setStrengCost' | 'setRefineCost' | 'setNoteCost';
  gains(id: number, level: number): AttributeValue[];
}

const GEM_CAP = 3;
const GEM_TYPES = [2, 5, 6, 1];

const heroes = () => kivra.DataMgr.getDataInst('Card');
const costsOf = (step?: { cost?: RewardDefinition }) => getItemDataAtStr(step?.cost, false);

/** By the fields that count their steps. */
const tracks = {
  streng: {
    cap: 0,
    steps: 'equipmentlv',
    canRaise: 'setStrengCost',
    gains: (id, level) => heroes().getEquipStrengthData(id, level),
  },
  refine: {
    cap: 1,
    steps: 'equiprefine',
    canRaise: 'setRefineCost',
    gains: (id, level) => heroes().getEquipRefineData(id, level),
  },
  pour: {
    cap: 2,
    steps: 'equipirri',
    canRaise: 'setNoteCost',
    gains: (id, level) =>
      heroes()
        .getEquipNoteStoneData(id, level)
        .map(([type, value]) => ({ type, value })),
  },
} satisfies Record<string, Track>;

export function growthOf(field: keyof typeof tracks, piece: Piece): Growth {
  const { cap, steps, canRaise, gains } = tracks[field];
  const level = piece[field] ?? 0;
  return {
    now: gains(piece.id, level),
    next: gains(piece.id, level + 1),
    costs: costsOf(equipmentStep(steps, piece, level)),
    isFull: !isBelow(level, SETTING.equipmentCaps, cap),
    canRaise: heroes()[canRaise](piece),
  };
}

export function gemGrowth({ type, level }: Gem): Growth {
  const gains = (steps: number) => heroes().getEquipSpritStoneData(type, steps).slice(0, 1);
  const next = gains(level + 1);
  return {
    now: level ? gains(level) : next.map(gain => ({ ...gain, value: 0 })),
    next,
    costs: costsOf(rowWith('gem', { lv: level, type })).slice(0, 1),
    isFull: !isBelow(level, SETTING.equipmentCaps, GEM_CAP),
    canRaise: canRaiseGem({ type, level }),
  };
}

export const canRaiseGem = (gem: Gem) => heroes().setSpritCost({ id: 0, lithosList: [gem] });

/** Its four gems, also of a piece that was never given any. */
export const gemsOf = ({ lithosList = [] }: Piece): Gem[] =>
  GEM_TYPES.map((type, place) => lithosList[place] ?? { type, level: 0 });

export const gemLevels = (piece: Piece) => gemsOf(piece).reduce((sum, { level }) => sum + level, 0);

export const isRaised = (piece: Piece) => !!(piece.streng || piece.refine || piece.pour || gemLevels(piece));
