import type { MainCity as Messages } from '../../../content/made/messages';
import { buildingLevel } from '../../../server/game/city/buildings';
import { school, stove, type Workshop } from '../../../server/game/city/workshop_kinds';
import { readRewards } from '../../../server/game/goods/gains';
import { proto } from '../../../server/game/protocol';
import { reading } from '../../../server/world/disk/looks';
import { rowsBy } from '../../../server/world/row_index';
import { table } from '../../../server/world/tables';
import { BUILDINGS, each, one, upTo } from '../../../test/errands';
import { worthOf } from '../materials';
import { gainBy } from './dress';
import type { Player } from './player';
import { BOOKS } from './raise';
import { buy, type Offer, offers } from './spend';
import { owned } from './stock';

const HALL = 1;
const buildingRow = rowsBy('maincity', 'buildid', 'lv');

const isFor = ({ effects }: Workshop, { thing }: Offer) =>
  [effects.paper, effects.place].includes(table('item')[thing]?.effecttype ?? '');
/** Plans and places that the workshops still need, the cheapest first. */
const missing = offers
  .filter(offer => [stove, school].some(workshop => isFor(workshop, offer)))
  .sort((one, other) => one.cost - other.cost);

/**
 * The lowest building comes next, but first what costs the workshops less than a level of the whole city. Books are
 * ranked with what is left while somebody builds.
 */
export async function build(player: Player): Promise<void> {
  const levelOf = (building: number) => reading(() => buildingLevel(player.role, building));
  const { consume = 0 } = buildingRow(HALL, levelOf(HALL)) ?? {};
  while (missing.length && missing[0].cost < BUILDINGS.length * consume) {
    // it is saved for
    if (!(await buy(player, missing[0]))) return;
    missing.shift();
  }
  const lowestFirst = BUILDINGS.toSorted((one, other) => levelOf(one) - levelOf(other));
  await player.tries(each(proto.MainCity.MsgBuildLvUpReq, 'buildId', lowestFirst));
  player.taps += await player.repeats(BOOKS.map(book => one(proto.MainCity.MsgBookRankUpReq, book)));
}

/** Workshops make the gear that somebody needs most, or what is worth most, of which there is least. */
export async function craft(player: Player): Promise<void> {
  for (const { asks, papers, most } of [stove, school]) {
    await player.tries([one(asks.collect), ...each(asks.study, 'type', upTo(2).reverse())]);
    const [known] = Object.values((await player.does(one(asks.papers))) ?? {}) as Messages.MsgPaperRsp[];
    const plans = Object.values(table(papers)).filter(({ id }) => known?.paper?.includes(id!));
    const wishes = plans.map(({ id: paperId, reward }) => {
      const [{ id: thing }] = readRewards(reward!);
      return { paperId, gain: gainBy(player, thing), worth: worthOf(thing), stock: owned(player.role, thing) };
    });
    wishes.sort((one, other) => other.gain - one.gain || other.worth - one.worth || one.stock - other.stock);
    for (const { paperId } of wishes) {
      for (const count of new Set([most, 1]))
        await player.tries(each(asks.craft, 'quality', upTo(6).reverse(), { paperId, ...(most > 1 && { count }) }));
    }
  }
}
