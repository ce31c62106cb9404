import type { Common, Bag as Messages } from '../../../content/made/messages';
import { ITEM } from '../../../content/names';
import { UNRAISED } from '../../../content/rules/gear';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';

/** So many of an ordinary item. */
interface Stack {
  uid: number;
  id: number;
  count: number;
}

interface Bag {
  /** Heroes, gear and items are counted together. */
  lastUid: number;
  stacks: Stack[];
}

/** How many of an item a new role finds in its bag. */
const FIRST_ITEMS: Record<number, number> = {
  [ITEM.martialNotes]: 20,
  [ITEM.rankPill]: 20,
  [ITEM.breakthroughPill]: 10,
  [ITEM.recruitOrder]: 10,
  [ITEM.quarterClock]: 5,
  // packs, one of them with a choice, and the tokens that make a hero
  [ITEM.newcomerPack]: 1,
  [ITEM.coinBag]: 3,
  [ITEM.trainingPack]: 1,
  [ITEM.purpleGearChoice]: 1,
  [ITEM.zhangJiaoToken]: 10,
};

export const bag = part<Bag>('bag', () => {
  const stacks = Object.entries(FIRST_ITEMS).map(([id, count], index) => ({ uid: index + 1, id: Number(id), count }));
  return { lastUid: stacks.length, stacks };
});

/** For a new hero, piece of gear or stack. */
export function nextUid(role: Role): number {
  return ++bag(role).lastUid;
}

/** Types of items that lie in the bag by the number; each piece of gear is one of its own. */
const STACKED = ['PROP', 'RATEITEM', 'REWARD', 'GEM', 'DICEITEM', 'BATTLEITEM', 'CARDCHIP', 'SPECIALTY', 'BOOK'];

export const isStacked = (id: number): boolean => STACKED.includes(table('item')[id]?.type ?? '');

export function itemRecord(stack: Stack): Common.Item {
  return { ...UNRAISED, ...stack, type: table('item')[stack.id]?.type ?? '' };
}

/** Adds ordinary items to the bag, or takes them from it; the player is told. */
export function changeStacks(player: Player, items: readonly Common.Reward[]): void {
  const list = items.map(({ id, count }) => change(player.role, id, count));
  if (list.length) player.send(proto.Bag.MsgMapBagItemDataUpdate, { list });
}

/** The client adds the count of a changed stack to what it has. */
function change(role: Role, id: number, count: number): Messages.ItemOpt {
  const { stacks } = bag(role);
  const stack = stacks.find(each => each.id === id);
  if (!stack) {
    const added = { uid: nextUid(role), id, count };
    stacks.push(added);
    return { opt: Opt.Add, item: itemRecord(added) };
  }
  stack.count += count;
  if (stack.count > 0) return { opt: Opt.Replace, item: itemRecord({ ...stack, count }) };
  stacks.splice(stacks.indexOf(stack), 1);
  return { opt: Opt.Remove, item: itemRecord(stack) };
}
