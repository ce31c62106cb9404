import type { Common } from '../../../../content/made/messages';
import type { GearRecord } from '../../../global/attributes';
import { Config } from '../../../tables/config';
import { GearType } from '../team/gear_kinds';
import type { PieceUpdate } from './piece_view';

const heroes = () => kivra.DataMgr.getDataInst('Card');

interface Family {
  type: GearType;
  event: PieceUpdate;
  steps: 'specialtylv' | 'jewelylv';
  /** Where its highest level stands. */
  cap: number;
  /** Rows of `i18n`. */
  texts: { title: number; rules: number; rulesTitle: number };
  wornAt(position: number): Common.Item[];
  raise(uid?: number): void;
  canRaise(piece: GearRecord): boolean;
  /** What it does beside its attributes. */
  effectOf?(id: number): string | undefined;
}

/** Ornaments and silk bags, as the view's numbers choose them. */
export const families: readonly [Family, Family] = [
  {
    type: GearType.Ornament,
    event: 'MsgClothBagUpdate',
    steps: 'specialtylv',
    cap: 0,
    texts: { title: 1001426, rules: 1001019, rulesTitle: 1001021 },
    wornAt: position => heroes().getErnamentData(position),
    raise: uid => kivra.Net.request(Proto_MAP.Cloth.MsgStrengClothLvReq, { uid }),
    canRaise: piece => heroes().setErnamentCost(piece),
    effectOf: id => Config('specialty')?.[id]?.describe,
  },
  {
    type: GearType.SilkBag,
    event: 'MsgJewelyBagUpdate',
    steps: 'jewelylv',
    cap: 1,
    texts: { title: 1001427, rules: 1001020, rulesTitle: 1001022 },
    wornAt: position => heroes().getSilkBagData(position),
    raise: uid => kivra.Net.request(Proto_MAP.Jewely.MsgStrengJewelyLvReq, { uid }),
    canRaise: piece => heroes().setSilkBagCost(piece),
  },
];
