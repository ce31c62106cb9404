/*
 * Runs lists of mails frame by frame and checks which entries have a row, where these rows stand
 * and what they were told. `open` builds a list and hands back its ScrollView, `run` steps frames
 * of 0.01 seconds, and `shown`, `rowAt` and `placeOf` read the outcome. `showItem` only stores a
 * list until the next update, so frames have to run before there is anything to read. The rows log
 * their calls, which tells a row just built from one that is re-used or left alone.
 */
import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Component, engine, type Members, prefab, Scroll, scene } from '../../engine';
import { List } from '../../kit/list';
import type { ScrollView } from './scroll_view';

const FRAME = 0.01;

interface Mail {
  id: number;
  height?: number;
}

/** Tells what it was given. */
class mail_unit extends Component {
  calls: string[] = [];
  removeSelf!: () => void;
  initData(index: number, { id, height }: Mail) {
    // A row without a parent has not been in a list yet, so 'new ' marks the first filling of a
    // row just built.
    this.calls.push(`${this.node.parent ? '' : 'new '}${index}:${id}`);
    if (height) this.node.height = height;
  }
  replaceData(index: number, { id }: Mail) {
    this.calls.push(`replace ${index}:${id}`);
  }
  onRefresh(index: number) {
    this.calls.push(`same ${index}`);
  }
}
class heading_unit extends mail_unit {}

/** Has a list of its own, as rows with rewards do. */
const mail = prefab(mail_unit, () => (
  <node width={200} height={100} anchor={[0, 1]}>
    <scroll width={50} height={50}>
      <node width={50} height={90} />
    </scroll>
  </node>
));
const heading = prefab(heading_unit, () => <node width={410} height={40} />);

type Mails = ScrollView<mail_unit>;

class mail_sys extends Component {
  svMails!: Mails;
}

const mails = (count: number, height?: number): Mail[] => Array.from({ length: count }, (_, id) => ({ id, height }));

/** Shows a list 410 wide, where three rows and a half are in sight. */
function open(options: Partial<Parameters<typeof List<mail_unit>>[0]> = {}): Mails {
  const describe = (ui: Members<mail_sys>) => (
    <List bind={ui.svMails} item={mail} width={410} height={350} {...options} />
  );
  const node = prefab(mail_sys, describe).instantiate();
  scene.addChild(node);
  return (node.getComponent(mail_sys) as mail_sys).svMails;
}

function run(seconds: number): void {
  for (let frames = Math.ceil(seconds / FRAME); frames > 0; frames--) engine.step(FRAME);
}

/** Entries whose rows show something. */
const shown = ({ content }: Mails) =>
  content.children.filter(({ active, children: [row] }) => active && row?.active).map(({ zIndex }) => zIndex);

const rowAt = (list: Mails, index: number) => list.getItem(index)?.components[0] as mail_unit;

/** Upper left corner of an entry's row, from that of the view. */
function placeOf(list: Mails, index: number) {
  const rect = list.getItem(index)?.worldRect;
  const view = list.node.worldRect;
  // World y grows upwards, so the distance from the top is the view's upper edge minus the row's.
  return rect && [rect.x - view.x, view.y + view.height - rect.y - rect.height];
}

beforeEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
  fakeKivra();
});

// Five rows are wanted, the 350 in sight and 100 more, and four are filled in a frame: 4, then 5.
// With 0.014 seconds between single rows, frames 2 and 5 come too early, and the time left over
// carries on, so frames 3 and 4 both fill one.
it.each([
  [{}, [4, 5]],
  [{ maxRefreshCount: 1, updateTime: 0.014 }, [1, 1, 2, 3, 3, 4]],
])('fills a few rows at a time (%o)', (options, counts) => {
  const list = open(options);
  list.showItem(mails(3));
  list.showItem(mails(100));
  const filled = counts.map(() => {
    run(FRAME);
    return shown(list).length;
  });
  expect(filled).toEqual(counts);
});

it('builds rows near the visible part, and keeps them', () => {
  const list = open({ spacing: 10, height: 370 });
  list.showItem(mails(10_000));
  run(1);
  // The length is 10,000 rows of 100 and 9,999 gaps of 10, less the view of 370.
  expect([shown(list), list.maxOffset.y]).toEqual([[0, 1, 2, 3, 4], 1_099_990 - 370]);
  list.scrollToBottom();
  run(1);
  expect([shown(list), placeOf(list, 9999)]).toEqual([
    [9995, 9996, 9997, 9998, 9999],
    [105, 270],
  ]);
  list.scrollToTop();
  run(0.01);
  // A single entry in the log means that row 0 was kept while the end was shown, and not filled
  // again.
  expect([shown(list), rowAt(list, 0).calls]).toEqual([[0, 1, 2, 3, 4], ['new 0:0']]);
});

it('shows no empty place while a flick passes, nor rows that still slide in', () => {
  const list = open({ enterAnim: true });
  list.showItem(mails(500));
  run(1);
  // Each step passes three rows, within the four that a frame may fill. A left edge of 105, the
  // middle of the view, shows that no row is still sliding.
  for (let y = 0; y < 20_000; y += 300) {
    list.scrollToOffset(0, y);
    run(FRAME);
    const first = y / 100;
    const places = [0, 1, 2, 3].map(row => placeOf(list, first + row));
    expect(places).toEqual([0, 100, 200, 300].map(top => [105, top]));
  }
});

it('re-uses rows where a long way is scrolled, and shows again at once what was there before', () => {
  const list = open({ maxRefreshCount: 10 });
  list.showItem(mails(500));
  run(FRAME);
  const inner = () => list.node.getComponentsInChildren(Scroll).filter(scroll => scroll !== list);
  // Inner lists are left scrolled down, so that a re-used row would show it if its list did not go
  // back to the start.
  for (const scroll of inner()) scroll.scrollToBottom();
  for (let y = 0; y < 30_000; y += 200) {
    list.scrollToOffset(0, y);
    run(FRAME);
  }
  expect([list.getItemLength() < 50, inner().every(({ offset }) => !offset.y)]).toEqual([true, true]);
  list.scrollToTop();
  run(0.01);
  expect([shown(list), rowAt(list, 0).calls.at(-1)]).toEqual([[0, 1, 2, 3, 4], '0:0']);
});

// Rows take 110 with their gap, so entry 3 starts at 330 and the jump stops 10 before it. Two
// columns put entry 4 in the third line, at 220 less 10. Reversed, the offset is the whole length,
// 2190, less the end of entry 3 at 430.
it.each([
  ['', {}, 3, 320],
  ['by a text', {}, '3', 320],
  ['from the far end', { reversed: true }, 3, 2190 - 430],
  ['in a grid', { columns: 2 }, 4, 210],
  ['not to an empty entry', {}, 19, 0],
  ['nor to none', {}, 'x', 0],
] as const)('jumps to an entry %s', (_how, options, index, offset) => {
  const list = open({ spacing: 10, height: 370, ...options });
  list.showItem([...mails(19), null as never], index);
  // The jump waits 0.2 seconds: here it is still to come, and the next 0.03 bring it.
  run(0.19);
  const before = list.offset.y;
  run(0.03);
  expect([before, list.offset.y]).toEqual(['reversed' in options ? list.maxOffset.y : 0, offset]);
});

it('makes room for rows that turn out higher, and holds what is in sight', () => {
  const list = open({ maxRefreshCount: 10 });
  list.showItem(mails(100, 150), 50);
  run(0.4);
  expect([placeOf(list, 50), placeOf(list, 51)]).toEqual([
    [105, 0],
    [105, 150],
  ]);
  // rows above that nobody has seen yet
  list.scrollToOffset(0, list.offset.y - 60);
  run(0.2);
  // Rows above grow from 100 to 150 as they are filled. `arrange` shifts the offset by as much, so
  // entry 50 moves by just the 60 that were scrolled.
  expect(placeOf(list, 50)).toEqual([105, 60]);
  const { y } = list.offset;
  list.showItem(mails(100, 150));
  run(0.2);
  expect(list.offset.y).toBe(y);
});

// With gaps of 8 a view of 430 ends between the fourth row, which ends at 424, and the fifth at
// 432. Gaps of 19 put the fourth at 357, cut off in plain sight. At 480 the fifth already shows 48
// of its 100, so the gap stays; 1072 holds all ten rows.
it.each([
  ['a gap before the next row', 430, 1, 19],
  ['the edge of the next row', 450, 1, 4],
  ['nearly all of a row', 425, 2, 17],
  ['a part of a row', 480, 1, 8],
  ['rows that would need far wider gaps', 210, 1, 8],
  ['all there is', 1072, 1, 8],
])('shows that it goes on where it would end with %s', (_what, height, columns, gap) => {
  const list = open({ spacing: 8, height, columns });
  list.showItem(mails(10 * columns));
  run(0.1);
  expect(placeOf(list, columns)?.[1]).toBe(100 + gap);
});

it('is as long as its rows, up to a limit, and back at the start when they are few', () => {
  const list = open({ maxHeight: 300 });
  list.showItem(mails(10));
  run(0.2);
  list.scrollToBottom();
  expect([list.node.height, list.offset.y]).toEqual([300, 700]);
  list.showItem(mails(2));
  // Long enough for the check after 0.1 seconds, which scrolls back to 0 once nothing is left to
  // scroll.
  run(0.13);
  expect([list.node.height, list.offset.y]).toEqual([200, 0]);
});

it('tells kinds of rows apart: headings between the rows of a grid', () => {
  const list = open({ items: [mail, heading], columns: 2, spacing: 10, maxRefreshCount: 10 });
  list.getSubItemIndex = (_index, entry: Mail) => (entry.id ? 0 : 1);
  list.showItem([{ id: 0 }, { id: 1 }, { id: 2 }, { id: 3 }, { id: 0 }]);
  run(FRAME);
  // A heading is 410 wide and fills a line alone. So entry 3 has no neighbour, and entry 4 starts
  // a new line at 160 + 100 + 10.
  expect([0, 1, 2, 3, 4].map(index => placeOf(list, index))).toEqual([
    [0, 0],
    [0, 50],
    [210, 50],
    [0, 160],
    [0, 270],
  ]);
  list.showItem([{ id: 4 }, { id: 0 }, { id: 5 }, { id: 0 }]);
  run(FRAME);
  expect([0, 1].map(index => list.getItem(index)?.name)).toEqual(['mail_unit', 'heading_unit']);
  // Three rows and two headings were there and two of each are needed, so nothing is built.
  expect(list.getItemLength()).toBe(5);
});

it.each([
  [false, [0, 1, 2]],
  [true, [0]],
])('shows old rows until they are filled anew, unless they are to hide (%s)', (hideChild, rows) => {
  const list = open({ hideChild, maxRefreshCount: 1 });
  list.showItem(mails(3));
  run(1);
  list.showItem(mails(3));
  // One frame fills just row 0; the others still show their old entries or are hidden.
  run(FRAME);
  expect([shown(list), rowAt(list, 0).calls]).toEqual([rows, ['new 0:0', '0:0']]);
});

it('leaves a row as it is when its entry is also in the new list', () => {
  const list = open();
  list.compareData = (entry, saved) => (entry as Mail).id === (saved as Mail).id;
  list.showItem([{ id: 0, height: 60 }, { id: 1 }, { id: 2 }]);
  run(1);
  list.showItem([{ id: 7 }, { id: 0 }, { id: 1 }]);
  run(1);
  // Entry 0 moved to place 1 with its row and got no second `initData`, so it also keeps its
  // height of 60.
  expect([rowAt(list, 0).calls.at(-1), rowAt(list, 1).calls]).toEqual(['0:7', ['new 0:0', 'same 1']]);
  expect(placeOf(list, 2)?.[1]).toBe(160);
});

it('edits the list of its owner, by keys or from a row', () => {
  const list = open();
  const own = mails(4);
  const ids = () => own.map(({ id }) => id);
  list.setKeyFinder((entry: Mail, id: number) => entry.id === id);
  list.showItem(own);
  run(1);
  list.removeItem(0);
  run(1);
  rowAt(list, 0).removeSelf();
  run(1);
  // The list works on the very array it was given, so removals show in `own`.
  expect(ids()).toEqual([2, 3]);
  list.updateItemData(3, { id: 8 });
  list.replaceItemData(2, { id: 9 });
  // No entry has the key 77, so nothing changes.
  list.updateItemData(77, { id: 1 });
  run(1);
  expect([ids(), rowAt(list, 1).calls.at(-1), rowAt(list, 0).calls.at(-1)]).toEqual([[9, 8], '1:8', 'replace 0:9']);
});

it('lets rows slide in from the right', () => {
  const list = open({ enterAnim: true });
  list.showItem(mails(1));
  run(FRAME);
  expect(placeOf(list, 0)?.[0]).toBeGreaterThan(200);
  run(0.5);
  expect(placeOf(list, 0)).toEqual([105, 0]);
});

// The checks here are made by the type checker: an expected error that does not occur is itself an
// error.
it('refuses at compile time a row or an entry that is not its own', () => {
  class tea_unit extends Component {
    initData(_index: number, _tea: { price: number }) {}
  }
  const tea = prefab(tea_unit, () => <node />);
  // @ts-expect-error a row of another list
  prefab(mail_sys, ui => <List bind={ui.svMails} item={tea} />);
  // @ts-expect-error a mail has an id
  expect(open().showItem([{ price: 1 }])).toBeUndefined();
});
