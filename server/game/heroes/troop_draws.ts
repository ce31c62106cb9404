import { BUTTON, ITEM } from '../../../content/names';
import { outcome } from '../../../content/rules/draws';
import { oneOf } from '../../world/random';
import { part } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { found } from '../goods/draws';
import { readRewards } from '../goods/gains';
import { owned, type Price, trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { onBought } from '../social/mall';

gives(BUTTON.troops, ITEM.troopPoint, 'treasurepool.reward');

const { Activity } = proto;

/** Rows of `treasure`. */
const [ONCE, TEN_TIMES] = [9, 10];
/** Types of `treasurepool` and of `mall`. */
const [POOL, EXCHANGE] = [5, 34];
/** Every tenth troop is orange or better, whatever came before. */
const SURE = 10;
const ORANGE = 5;
/** Days until a draw is free again. */
const PAUSE = 2;

/** How many draws count towards the next sure troop, and when one is free. */
const draws = part('troopDraws', () => ({ times: 0, freeCd: 0 }));

const pool = Object.values(table('treasurepool')).filter(({ type }) => type === POOL);
const chances = pool.map(troop => [troop, troop.rate ?? 0] as const);

function tellDraws(player: Player): void {
  const { times, freeCd } = draws(player.role);
  const isPaid = owned(player, ITEM.musterOrder) > 0;
  player.send(Activity.MsgCorpsDrawInfoRsp, {
    times,
    freeCd: isPaid ? 0 : freeCd,
    last: owned(player, ITEM.troopPoint),
  });
}
answer(Activity.MsgCorpsDrawInfoReq, tellDraws);
onBought(EXCHANGE, tellDraws);

answer(
  Activity.MsgCorpsDrawReq,
  whileOpen(BUTTON.troops, (player, { id = 0 }) => {
    if (id !== ONCE && id !== TEN_TIMES) throw new Refusal();
    const { times = 1, consume = [], point = 0 } = table('treasure')[id];
    const take = (id === ONCE && freeDraw(player)) || readRewards(consume);
    const rewardList = Array.from({ length: times }, () => ({ id: draw(player), count: 1 }));
    trade(player, { take, give: [...rewardList, { id: ITEM.troopPoint, count: point }] });
    // whoever hears of the troops looks at the state as well
    tellDraws(player);
    player.send(Activity.MsgCorpsDrawRsp, { rewardList });
    found(player, 'troop', rewardList);
  }),
);

/** What a draw without gold takes, where there is one. */
function freeDraw(player: Player): Price[] | undefined {
  const { clock } = player.realm;
  const state = draws(player.role);
  if (state.freeCd > clock.seconds())
    return owned(player, ITEM.musterOrder) ? [{ id: ITEM.musterOrder, count: 1 }] : undefined;
  state.freeCd = clock.startOf(clock.day() + PAUSE);
  return [];
}

function draw({ role, realm }: Player): number {
  const counted = draws(role);
  counted.times = (counted.times + 1) % SURE;
  const drawn = outcome(chances, realm.random());
  const isGood = counted.times > 0 || drawn.quality! >= ORANGE;
  const sure = pool.filter(({ quality }) => quality === ORANGE);
  const { reward = [] } = isGood ? drawn : oneOf(sure, realm.random);
  return readRewards(reward)[0].id;
}
