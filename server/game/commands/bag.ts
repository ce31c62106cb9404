import { table } from '../../world/tables';
import { removeGear, unworn } from '../goods/gear';
import { bag, isStacked, itemRecord } from '../goods/stacks';
import { trade } from '../goods/trade';
import { command } from '../obey';
import { Opt } from '../opt';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

/** What `cleanbag` empties. */
const [ITEMS, GEAR] = [1, 2];

/** additem ID COUNT: an item, a currency, a hero or a piece of gear. */
command('additem', (player, words) => {
  trade(player, { give: [{ id: words.number(), count: words.number() || words.refuse() }] });
});

/** addallitem COUNT: of every item and currency. */
command('addallitem', (player, words) => {
  const count = words.number() || words.refuse();
  const ids = Object.keys(table('item')).map(Number).filter(isStacked);
  trade(player, { give: ids.map(id => ({ id, count })) });
});

/** cleanbag 1: all items. cleanbag 2: all gear that nobody wears. */
command('cleanbag', (player, words) => {
  const kind = words.number();
  if (kind === GEAR) {
    removeGear(player, unworn(player.role));
    return;
  }
  if (kind !== ITEMS) throw new Refusal(ErrorId.UnknownCommand, `cleanbag ${kind}`);
  const stacks = bag(player.role).stacks.splice(0);
  const list = stacks.map(stack => ({ opt: Opt.Remove, item: itemRecord(stack) }));
  player.send(proto.Bag.MsgMapBagItemDataUpdate, { list });
});

/** addcard CARD, or 0 for one of each. */
command('addcard', (player, words) => {
  const card = words.number();
  const others = Object.keys(table('card')).filter(id => !table('card')[id].lead);
  const cards = card ? [String(card)] : others;
  if (!cards.every(id => others.includes(id))) words.refuse();
  trade(player, { give: cards.map(id => ({ id: Number(id), count: 1 })) });
});
