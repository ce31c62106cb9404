/*
 * Checks the road of passes on a stage and the question before a held post is given up.
 * `beforeEach` sets up tables, texts and a store in which the player holds post 10. The road cases
 * vary the number of passes taken; the last test drives a single row through `initData` and
 * `didClickBattle` and counts the calls.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import { addFrame, frameByName } from '../../../engine';
import '../../../global';
import { askForBattle } from '../../main/battle/launch';
import road from './city_customs_sys.prefab';
import type { city_customs_unit } from './city_customs_unit';
import post from './city_customs_unit.prefab';

// Vitest hoists this above the imports, so the row gets the fake launcher. `isBattleOpen` has to
// be false, or `didClickBattle` would return at once.
vi.mock('../../main/battle/launch', () => ({ askForBattle: vi.fn(), isBattleOpen: () => false }));

const [PASSES, OWN] = [30, 7];
const showAlert = vi.fn();
/**
 * The store reads it when asked, so a test sets it before the view is put on the stage.
 */
let taken: number;

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('Proto_MAP', { RisePass: {} });
  openKit();
  for (const name of ['passes', 'gate-1', 'gate-2', 'gate-3', 'gate-4', 'gate-5']) {
    addFrame(`scene/${name}`, frameByName('row')!);
  }
  const passes = Array.from({ length: PASSES }, (_, place) => [place + 1, { id: place + 1 }]);
  // The text of a pass is its bare number, which lets the test turn `txtName` back into one.
  const texts = { 1001160: '${str0}', 1001378: '下${str0}', 1001379: '${str0}${str1}' };
  fakeTables({
    risepass: Object.fromEntries(passes),
    i18n: Object.fromEntries(Object.entries(texts).map(([id, value]) => [id, { value }])),
  });
  vi.stubGlobal('RoleId', OWN);
  fakeKivra({
    ViewMgr: { showAlert },
    DataMgr: { getDataInst: () => ({ getMyHeroCardData() {} }) },
    NewStore: {
      getData: () => ({ riseLv: taken, list: [{ lv: 10, name: '守将', roleId: OWN }] }),
    },
  });
});

// After 7 passes the group 6 to 10 is shown, 8 is next, and the title names the holder of 10.
// After all 30 the last group stays, with no button.
it.each([
  [0, [1, 2, 3, 4, 5], '1', '下5'],
  [7, [6, 7, 8, 9, 10], '8', '10守将'],
  [PASSES, [26, 27, 28, 29, 30], undefined, '下30'],
])('after %i passes the road shows the next ones, and who holds the post', (lv, shown, next, title) => {
  taken = lv;
  const view = onStage(road);
  expect(view.ndPass.map(({ txtName }) => Number(txtName.string))).toEqual(shown);
  expect(view.ndPass.find(({ ndButton }) => ndButton.active)?.txtName.string).toBe(next);
  expect(view.txtTitle.string).toBe(title);
});

it('asks before a post is left for a lower one', () => {
  const unit = post.instantiate().getComponent('city_customs_unit') as city_customs_unit;
  const fight = (level: number) => {
    // All passes are taken and the post has no holder, so the level alone decides.
    unit.initData(0, { level, nowlv: PASSES } as Parameters<typeof unit.initData>[1]);
    unit.didClickBattle();
  };
  fight(15);
  expect([vi.mocked(askForBattle).mock.calls.length, showAlert.mock.calls.length]).toEqual([1, 0]);
  fight(5);
  expect(vi.mocked(askForBattle)).toHaveBeenCalledOnce();
  // The question has not started a fight yet; agreeing to it starts the second.
  showAlert.mock.calls[0][0].sureCallback();
  expect(vi.mocked(askForBattle)).toHaveBeenCalledTimes(2);
});
