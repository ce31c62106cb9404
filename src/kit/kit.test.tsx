/*
 * Tests item cells, prices, costs, tabs and list rows through one small shop that holds them all.
 * Before each test the fakes for tables, words and the player's goods are set, and then the shop
 * is put on the stage anew. The tests drive it through its scripts, taps or posted touches, and
 * read the result from the nodes. Where input or arranging is involved, they let the engine take a
 * step first.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import { onStage } from '../../test/stage';
import {
  addFrame,
  Component,
  engine,
  input,
  type Label,
  type Node,
  Picture,
  prefab,
  SpriteFrame,
  scene,
} from '../engine';
import { openItemView } from '../helpers/things/items';
import { lang } from '../tables/lang_cn';
import { ListRow } from './panel';
import type { tab_bar } from './tab_bar';
import { TabBar } from './tabs';
import { ENOUGH, SHORT } from './text';
import type { cost_line } from './things/cost_line';
import { Costs } from './things/costs';
import { ItemCell, Price } from './things/item';
import type { item_cell } from './things/item_cell';
import { price_tag } from './things/price_tag';

// Replaces the opening of an item by a mock, so that a tap can be told from its calls.
vi.mock('../helpers/things/items');

class shop_sys extends Component {
  cell!: item_cell;
  price!: price_tag;
  costs!: cost_line;
  lbName!: Label;
  ndBuy!: Node;
  tabs!: tab_bar;
  /**
   * Keeps the order of the pages shown, so a page shown twice would appear twice.
   */
  pages: number[] = [];
  showPage(index: number) {
    this.pages.push(index);
  }
}

const shop = prefab(shop_sys, ui => (
  <node>
    <TabBar bind={ui.tabs} tabs={['道具', '装备']} choose={ui.showPage} />
    <ItemCell bind={ui.cell} named />
    <Price bind={ui.price} />
    <Costs bind={ui.costs} />
    <ListRow cell={null} name={ui.lbName} width={600}>
      <node node={ui.ndBuy} width={160} height={80} />
    </ListRow>
  </node>
));

/**
 * cell-0 is the frame of an empty cell, cell-5 that of the item with quality 5 in the fake table.
 */
const names = ['cell-0', 'cell-5', 'tab-on', 'tab-off'];
const frames = names.map(name => new SpriteFrame(new Picture(name, 100, 100)));
names.forEach((name, i) => {
  addFrame(name, frames[i]);
});

let view: shop_sys;
/**
 * Read anew at each getItemCount, so a test can change it midway; what is on screen follows after
 * the event.
 */
let owned: number;

beforeEach(() => {
  owned = 500;
  fakeTables({ item: { 7: { name: '宝箱', quality: 5 } } });
  Object.assign(lang, { Million: '万' });
  fakeKivra({ DataMgr: { getDataInst: () => ({ getItemCount: () => owned }) } });
  view = onStage(shop);
});

it('shows an item by its quality, opens it, and becomes an empty place again', () => {
  const { cell } = view;
  cell.setItem({ id: 7, count: 20_000 });
  expect([cell.spFrame.spriteFrame, cell.lbCount.string, cell.spIcon.node.active]).toEqual([frames[1], '2万', true]);
  cell.node.emit('click');
  expect(vi.mocked(openItemView).mock.calls).toEqual([[7]]);
  // A level takes the place of the count.
  cell.setItem({ id: 7, count: 1, lv: 9 });
  expect(cell.lbCount.string).toBe('9级');
  cell.setItem();
  // The cell is empty now, so this tap must add no call to the one above.
  cell.node.emit('click');
  expect([cell.spFrame.spriteFrame, cell.lbCount.string, cell.spIcon.node.active]).toEqual([frames[0], '', false]);
  expect(openItemView).toHaveBeenCalledTimes(1);
});

it('leaves taps to the tile that an item is part of', () => {
  const chosen = vi.fn();
  const tile = prefab(shop_sys, ui => (
    <button width={128} height={166} click={chosen}>
      <ItemCell bind={ui.cell} interactable={false} />
    </button>
  )).instantiate();
  scene.addChild(tile);
  // Start and end at one point make a tap. The cell lies over the tile but must not keep it.
  for (const type of ['touch-start', 'touch-end'] as const) input.post(type, 1, { x: 0, y: 0 });
  engine.step(0);
  expect(chosen).toHaveBeenCalledOnce();
});

// The player owns 500: exactly enough still counts as enough, one more is short.
it.each([
  [500, ENOUGH],
  [501, SHORT],
])('tells by its colour whether %i can be paid', (count, color) => {
  view.price.setPrice({ id: 4, count });
  // The node gives its colour as a number, so the "#" is cut off and the rest read as hexadecimal.
  expect(view.price.lbCount.node.color).toBe(Number.parseInt(color.slice(1), 16));
});

it('shows all that something costs, and what the player has of it as that changes', () => {
  const { costs } = view;
  // Counts active tags alone, so one left hidden from a longer list would not disturb the texts.
  const shown = () => costs.node.children.filter(({ active }) => active).map(node => node.getComponent(price_tag)!);
  const texts = () => shown().map(({ lbCount }) => lbCount.string);
  costs.setCosts([
    { id: 4, count: 600 },
    { id: 7, count: 2 },
  ]);
  expect(texts()).toEqual(['600/500', '2/500']);
  owned = 600;
  // Tells the costs that the player's goods have changed; the new 600 is read without another
  // setCosts.
  kivra.NewStore.dispatchEvent('MsgRoleAttrUpdate', {});
  expect(texts()).toEqual(['600/600', '2/600']);
  costs.setCosts([{ id: 7, count: 1 }]);
  expect(texts()).toEqual(['1/600']);
});

it('shows the page of a tab once, however often it is tapped', () => {
  const { tabs, pages } = view;
  tabs.choose(0);
  // The second tap falls on the tab already chosen, and must not show its page again.
  tabs.tabs[1].emit('click');
  tabs.tabs[1].emit('click');
  expect([pages, tabs.covers.map(cover => cover.active)]).toEqual([
    [0, 1],
    [false, true],
  ]);
});

it('ends the name in a row before what stands beside it', () => {
  // Widths are right after a step, hence one before each measuring. Without the button the name
  // gains its 160 and the gap of 12.
  engine.step(0);
  const beside = view.lbName.node.width;
  view.ndBuy.active = false;
  engine.step(0);
  expect(view.lbName.node.width - beside).toBe(160 + 12);
});
