import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { openKit } from '../../../core/pictures/kit';
import { addFrame, engine, frameByName, scene } from '../../../engine';
import '../../../global';
import { city_customs_sys } from './city_customs_sys';
import road from './city_customs_sys.prefab';

const PASSES = 30;
let taken: number;

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('Proto_MAP', { RisePass: {} });
  openKit();
  for (const name of ['passes', 'gate-1', 'gate-2', 'gate-3', 'gate-4', 'gate-5']) {
    addFrame(`scene/${name}`, frameByName('row')!);
  }
  const passes = Array.from({ length: PASSES }, (_, place) => [place + 1, { id: place + 1 }]);
  const texts = { 1001160: '${str0}', 1001378: '下${str0}', 1001379: '${str0}${str1}' };
  fakeTables({
    risepass: Object.fromEntries(passes),
    i18n: Object.fromEntries(Object.entries(texts).map(([id, value]) => [id, { value }])),
  });
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getMyHeroCardData() {} }) },
    NewStore: {
      getData: () => ({ riseLv: taken, list: [{ lv: 10, name: '守将' }] }),
      addStateLister() {},
      removeStateLister() {},
    },
  });
});

it.each([
  [0, [1, 2, 3, 4, 5], '1', '下5'],
  [7, [6, 7, 8, 9, 10], '8', '10守将'],
  [PASSES, [26, 27, 28, 29, 30], undefined, '下30'],
])('after %i passes the road shows the next ones, and who holds the post', (lv, shown, next, title) => {
  taken = lv;
  const node = road.instantiate();
  const view = node.getComponent(city_customs_sys)!;
  scene.addChild(node);
  engine.step(0.1);
  expect(view.ndPass.map(({ txtName }) => Number(txtName.string))).toEqual(shown);
  expect(view.ndPass.find(({ ndButton }) => ndButton.active)?.txtName.string).toBe(next);
  expect(view.txtTitle.string).toBe(title);
});
