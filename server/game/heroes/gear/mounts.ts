import type { Common } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { cultureCap, sublimation } from '../../../../content/rules/gear';
import { rowsBy } from '../../../world/row_index';
import { numbersIn, table } from '../../../world/tables';
import { payFor, trade } from '../../goods/trade';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { raising } from './gear';

const { Mount, Weapon } = proto;

/** Both kinds are raised alike; their caps are a row of `configvalue`. */
const kinds = [
  {
    family: 'mountBag',
    rows: 'mount',
    caps: SETTING.mountCaps,
    requests: {
      rank: Mount.MsgStrengMountRankReq,
      refine: Mount.MsgStrengMountRefineReq,
      star: Mount.MsgStrengMountStarReq,
      culture: Mount.MsgStrengMountLvReq,
      raise: Mount.MsgSublimationMountReq,
    },
  },
  {
    family: 'weaponBag',
    rows: 'weapon',
    caps: SETTING.weaponCaps,
    requests: {
      rank: Weapon.MsgStrengWeaponRankReq,
      refine: Weapon.MsgStrengWeaponRefineReq,
      star: Weapon.MsgStrengWeaponStarReq,
      culture: Weapon.MsgStrengWeaponLvReq,
      raise: Weapon.MsgSublimationWeaponReq,
    },
  },
] as const;

/** Places of the caps. */
enum Cap {
  rank,
  refine,
  star,
  culture,
  raise,
}

for (const { family, rows, caps, requests } of kinds) {
  const mustBeBelow = (level: number, place: Cap) => {
    if (level >= numbersIn(caps)[place]) throw new Refusal(ErrorId.AtMost);
  };
  const rowOf = ({ id }: Common.Item) => table(rows)[id];
  const [rankRow, refineRow] = (['advance', 'refine'] as const).map(steps =>
    rowsBy(`${rows}${steps}`, 'quality', 'level'),
  );

  raising(requests.rank, family, (player, piece) => {
    mustBeBelow(piece.rank, Cap.rank);
    payFor(player, rankRow(rowOf(piece).quality!, piece.rank)?.cost);
    piece.rank++;
  });
  raising(requests.refine, family, (player, piece) => {
    mustBeBelow(piece.refine, Cap.refine);
    payFor(player, refineRow(rowOf(piece).quality!, piece.refine)?.cost);
    piece.refine++;
  });
  raising(requests.star, family, (player, piece) => {
    mustBeBelow(piece.star, Cap.star);
    const [[id, count]] = rowOf(piece).staritem!;
    trade(player, { take: [{ id, count }] });
    piece.star++;
  });
  raising(requests.culture, family, (player, piece) => {
    mustBeBelow(piece.lv, Cap.culture);
    const row = rowOf(piece);
    if (piece.lv >= cultureCap(row, piece.rank)) throw new Refusal();
    payFor(player, row.cultureitem);
    piece.lv++;
  });
  raising(requests.raise, family, (player, piece) => {
    const level = sublimation(piece);
    mustBeBelow(level, Cap.raise);
    payFor(player, table(`${rows}raise`)[level + 1]?.cost);
    piece.attr = [level + 1];
  });
}
