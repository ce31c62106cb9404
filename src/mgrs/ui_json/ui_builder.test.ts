/*
 * Builds node trees from a small host description and checks the result through the engine's own
 * components. The two files are answered from a table in memory and pictures by a fake loader, so
 * no network is involved. Before each test a new builder gets its addresses through setData; init
 * must then succeed before a tree can be asked for. The tests cover a full tree, the reuse of a
 * loaded atlas, and a retry after a failed request.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { ScrollView } from '../../core/list/scroll_view';
import {
  Button,
  Component,
  Edit,
  Label,
  Layout,
  Picture,
  register,
  Sprite,
  type SpriteFrame,
  scene,
} from '../../engine';
import type { HttpOptions } from '../net/http';
import { UiBuilder } from './ui_builder';

/**
 * Stands in for a script of the host. It notes its count when it starts, so a 3 in heard proves
 * that the properties were set before onStart.
 */
class host_script extends Component {
  count = 0;
  size = { width: 0, height: 0 };
  icon: SpriteFrame | undefined;
  heard: unknown[] = [];
  onStart(): void {
    this.heard.push(this.count);
  }
  didClickAny(data: string): void {
    this.heard.push(data);
  }
}
register(host_script);

/**
 * Holds odd values on purpose, such as an opacity of 300, a component type that nobody knows and
 * children without any description. None of them may stop the tree from being built.
 */
const ui = {
  fontstyles: { default: [20, 24, 'body'] },
  textures: { 'main/row': { l: 4, r: 5 } },
  prefabs: {
    tag: { coms: [{ type: 'sprite', img: 'main/row' }] },
    card: {
      name: 'card',
      size: { w: 200, h: 100 },
      coms: [
        { type: 'layout', tm: 2, y: 8 },
        {
          type: 'script',
          js: 'a/host_script',
          ps: [
            { k: 'count', t: 'num', v: '3' },
            { k: 'size', t: 'Size', v: '7|9' },
            { k: 'icon', t: 'SpriteAtlas', v: 'main/row' },
          ],
        },
        { type: 'unheard-of' },
      ],
      childs: [
        { name: 'text', act: 0, opa: 300, coms: [{ type: 'label', str: '茶' }] },
        {
          name: 'buy',
          coms: [
            { type: 'sprite', img: 'main/row' },
            { type: 'button', ps: [{ nd: 'card', js: 'a/host_script', call: 'didClickAny:7' }] },
          ],
        },
        {
          name: 'cells',
          size: { w: 0, h: 50 },
          anc: { x: 0, y: 0 },
          skew: { x: 10, y: 0 },
          coms: [
            { type: 'mask', i: 1 },
            { type: 'layout', tm: 3, axis: 1, sm: 2, cellw: 30, cellh: 20, y: 5 },
          ],
          childs: [{}, {}, {}],
        },
        { name: 'list', size: { w: 90, h: 60 }, coms: [{ type: 'scrollview', svv: 1 }] },
        {
          name: 'name',
          coms: [{ type: 'editbox', ml: 0, im: 2, if: 0, krt: 2, pfc: { r: 255, a: 9 }, ti: 3, sot: 1 }],
        },
      ],
    },
  },
};
const atlas = { main: { fileName: 'sheet', frame: { row: [1, 2, 30, 40] } } };

let builder: UiBuilder;
/**
 * Answers within the call, so pictures are there as soon as a tree is returned.
 */
const loadFunc = vi.fn((_address: string, loaded: (error: unknown, picture: Picture) => void) =>
  loaded(null, new Picture('', 99, 99)),
);
const answers: Record<string, unknown> = { ui, atlas };
/**
 * An address without an entry in answers fails, which the last test uses with "none".
 */
const getJson = vi.fn(({ url, succ, fail }: HttpOptions<unknown>) =>
  answers[url] ? succ?.(answers[url]) : fail?.(404),
);

beforeEach(() => {
  vi.clearAllMocks();
  fakeKivra({ Http: { getJson } });
  builder = new UiBuilder();
  builder.setData({ uiUrl: 'ui', atlasJsonUrl: 'atlas', atlasDirUrl: 'art/', loadFunc });
});

/**
 * Turns the two callbacks into one promise: true for success, false for failure.
 */
const init = () =>
  new Promise<boolean>(done =>
    builder.initData(
      () => done(true),
      false,
      () => done(false),
    ),
  );

it('builds a tree with its components, its pictures and what its buttons do', async () => {
  expect(await Promise.all([init(), init()])).toEqual([true, true]);
  // Two builds started together share their requests: one for the description and one for the
  // atlas.
  expect(getJson).toHaveBeenCalledTimes(2);
  const card = builder.getUINode('card')!;
  const [text, buy, cells, list, name] = card.children;
  const script = card.getComponent(host_script)!;
  expect([card.width, card.getComponent(Layout)?.spacingY, script.count, script.size]).toEqual([
    200,
    8,
    3,
    { width: 7, height: 9 },
  ]);
  const label = text.getComponent(Label)!;
  expect([text.active, text.opacity, label.string, label.fontSize]).toEqual([false, 255, '茶', 20]);
  const frame = buy.getComponent(Sprite)!.spriteFrame!;
  // The inset is ordered left, right, top, bottom; sides that the description leaves out are 0.
  expect([frame.rect, frame.inset]).toEqual([{ x: 1, y: 2, width: 30, height: 40 }, [4, 5, 0, 0]]);
  buy.emit('click', buy.getComponent(Button));
  expect(script.heard).toEqual([3, '7']);
  // The icon is handed out with a picture of size 0, which takes over the 99 of the loaded one.
  expect([script.icon?.name, script.icon?.picture.width]).toEqual(['row', 99]);
  scene.addChild(card);
  const { content } = list.getComponent(ScrollView)!;
  // The view scrolls only vertically, so its new content takes the width of the mask, which has
  // the size of the list, 90 by 60.
  expect([content.width, content.parent?.name, content.parent?.height]).toEqual([90, 'mask', 60]);
  cells.getComponent(Layout)!.updateLayout();
  // Cells are 30 by 20 with a gap of 5 in a height of 50. The second starts at 25 and ends at 45;
  // the third would end at 70, so it opens a column at 30. With centred anchors the middles lie at
  // x 15 and 45, and at y 40 and 15 from below.
  expect(cells.children.map(({ x, y, width }) => [x, y, width])).toEqual([
    [15, 40, 30],
    [15, 15, 30],
    [45, 40, 30],
  ]);
  expect([cells.clips, cells.skew]).toEqual(['hole', { x: 10, y: 0 }]);
  const edit = name.getComponent(Edit)!;
  // A length of 0 falls back to 20, and the input flag 0 means a password.
  expect([edit.maxLength, edit.keys, edit.password, edit.returnKey, edit.tabIndex]).toEqual([
    20,
    'numeric',
    true,
    'send',
    3,
  ]);
  expect([edit.hintOpacity, card.children.at(-1)]).toEqual([9, name]);
  // A name that every object inherits must not pass for a prefab.
  expect(builder.getUINode('toString')).toBeUndefined();
});

it('keeps an atlas until it is given back', async () => {
  await init();
  for (let time = 0; time < 2; time++) builder.getUINode('tag');
  // The address has a host and a query that the loader never saw, yet it must match the atlas by
  // its file name. Of three trees the first loads, the second reuses, and the third loads again
  // after the release.
  builder.releaseAtlasAtUrl('https://host/art/sheet.png?v=3');
  builder.getUINode('tag');
  expect(loadFunc.mock.calls.map(([address]) => address)).toEqual(['art/sheet.png', 'art/sheet.png']);
});

it('says when a file does not come, and can be asked again', async () => {
  builder.setData({ uiUrl: 'none', atlasJsonUrl: 'atlas', atlasDirUrl: '', loadFunc });
  expect(await init()).toBe(false);
  // The failure before must not be remembered once the addresses are set anew.
  builder.setData({ uiUrl: 'ui', atlasJsonUrl: 'atlas', atlasDirUrl: '', loadFunc });
  expect(await init()).toBe(true);
});
