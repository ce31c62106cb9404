import type { Common } from '../../../content/made/messages';
import { BUTTON, ITEM } from '../../../content/names';
import { WHOLE } from '../../../content/rules/attributes';
import { HOUR, MINUTE } from '../../../content/rules/time';
import type { RoyaltyRow } from '../../../content/tables/offers/welfare.rows';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet, tellInTime } from '../arrival';
import { place } from '../goods/effects';
import { readRewards, showGains } from '../goods/gains';
import { payFor, trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { stageYield } from '../main/march';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, existing, Refusal } from '../refusal';

gives(BUTTON.ministry, ITEM.royalOrder, 'royalty.reward');

const { OfficialRank } = proto;

/** Treasures by their items: they stand in a cabinet of their own. */
export const TREASURES = Object.keys(table('royaltyshow')).map(Number);
/** What a second one of a kind becomes. */
const INSTEAD: Common.Reward = { id: ITEM.royalOrder, count: 10 };

interface Piece {
  lv: number;
  /** When it would have had no authority: it gains a point each hour, until it is full. */
  empty: number;
}
const cabinet = part<Record<number, Piece>>('royalTreasures', () => ({}));

const rowAt = rowsBy('royalty', 'type', 'lv');
const rowOf = (type: number, { lv }: Piece) => rowAt(type, lv) as Required<RoyaltyRow>;

/** What a player gets of some prizes: each treasure only once. */
export function settled({ role }: Player, prizes: readonly Common.Reward[]): Common.Reward[] {
  const owned = new Set(Object.keys(cabinet(role)).map(Number));
  return prizes.map(prize => {
    if (owned.has(prize.id)) return INSTEAD;
    if (TREASURES.includes(prize.id)) owned.add(prize.id);
    return prize;
  });
}

for (const id of TREASURES) {
  place(id, player => {
    const own = cabinet(player.role);
    if (own[id]) trade(player, { give: [INSTEAD] });
    else own[id] = { lv: 0, empty: player.realm.clock.seconds() };
    tell(player);
  });
}

// ---- authority

function authorityOf({ realm }: Player, type: number, piece: Piece): number {
  const hours = Math.floor((realm.clock.seconds() - piece.empty) / HOUR);
  return Math.min(rowOf(type, piece).authority_max, hours);
}

/** What it could not hold any more is lost. */
function spill({ realm }: Player, type: number, piece: Piece): void {
  piece.empty = Math.max(piece.empty, realm.clock.seconds() - rowOf(type, piece).authority_max * HOUR);
}

function tell(player: Player): void {
  const own = cabinet(player.role);
  const list = TREASURES.map(type => {
    const piece = own[type];
    if (!piece) return { type, lv: 0, status: 0, kingNum: 0 };
    return { type, lv: piece.lv, status: 1, kingNum: authorityOf(player, type, piece) };
  });
  player.send(OfficialRank.MsgAtlasDataRsp, { list });
}
greet(tell);

/** When one of them has gained a point, the latest of all. */
const lastGain = (player: Player) =>
  Math.max(
    0,
    ...Object.entries(cabinet(player.role)).map(
      ([type, piece]) => piece.empty + HOUR * authorityOf(player, Number(type), piece),
    ),
  );
tellInTime(lastGain, tell);

// ---- what they are good for

const pieceOf = (role: Role, type: number): Piece => existing(cabinet(role)[type]);

answer(OfficialRank.MsgKSAtlasReq, (player, { id = 0, pos = 0 }) => {
  const piece = pieceOf(player.role, id);
  const { authority_skill, reducechance } = rowOf(id, piece);
  const price = authority_skill * (1 - reducechance / WHOLE);
  if (authorityOf(player, id, piece) < price) throw new Refusal(ErrorId.TooPoor);
  const list = [existing(broughtBy(player, rowOf(id, piece), pos))];
  spill(player, id, piece);
  piece.empty += price * HOUR;
  trade(player, { give: list });
  tell(player);
  showGains(player, list);
});

/** So many minutes of the march, or what the player has chosen. */
function broughtBy(player: Player, { skillattr, getitem, reward }: RoyaltyRow, pos: number): Common.Reward | undefined {
  if (!skillattr) return readRewards(reward!)[pos - 1];
  return stageYield(player, skillattr * MINUTE).find(({ id }) => id === getitem);
}

answer(OfficialRank.MsgKSAtlasUpLvReq, (player, { id = 0 }) => {
  const piece = pieceOf(player.role, id);
  payFor(player, rowOf(id, piece).lvcost);
  spill(player, id, piece);
  piece.lv++;
  tell(player);
});
