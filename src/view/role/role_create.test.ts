/*
 * Drives the view that creates a role inside a started client, with the outer ends replaced. The
 * fake `checkComments` keeps its callback in `decide`, so a test gives the verdict on a name when
 * it likes; `request` records what would be sent, and `answer` plays the reply through the store.
 * The view is opened once and shared, so what one test types or chooses is still there for the
 * next.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { recipe } from '../../../content/art/recipes';
import roleimage from '../../../content/tables/roleimage.json';
import { pass, startClient, until } from '../../../test/client';
import { useWorld } from '../../../test/world';
import { lang } from '../../lang_cn';
import type { role_create } from './role_create';

const stage = useWorld();
const view = () => kivra.ViewMgr.getUIJsByName<role_create>('role_create') as role_create;
const tips = vi.fn();
const request = vi.fn();
let decide: (verdict: { result: boolean; msg?: string }) => void;

const answer = (msg: number) => kivra.NewStore.dispatchData(Proto_MAP.Login.MsgCreateRoleRsp.id, { msg });

beforeAll(async () => {
  await startClient(stage.world);
  await new Promise<unknown>(done => kivra.ResMgr.initLoginConfig(done));
  kivra.CodeBase.loadErrCnData();
  Object.assign(kivra.ViewMgr, { showTips: tips });
  Object.assign(kivra.Net, { request, _isNetLink: true });
  Object.assign(kivra.SdkMgr, {
    checkComments: (_text: string, _type: number, done: typeof decide) => {
      decide = done;
    },
  });
  kivra.ViewMgr.showUI('role_create');
  // The name field holds text only after the view has set itself up, so this waits for both.
  await until(() => view()?.editName.string);
});

beforeEach(() => {
  tips.mockClear();
  request.mockClear();
});

// Eight characters are one too many: the next test sends a name of seven.
it.each([
  ['八个字的名字太长', 'HaveNameAdd'],
  ['', 'PleaseName'],
  ['赵', 'AtLeastTwo'],
  ['赵 云', 'IncludeSpe'],
  ['赵_云', 'IncludeSpe'],
  ['赵云😀', 'IncludeSpe'],
] as const)('refuses the name "%s"', (name, reason) => {
  view().editName.string = name;
  view().didClickCreateRoleBtn();
  expect(tips.mock.calls).toEqual([[lang[reason], '#FF0000']]);
  expect(view().btnCreate.interactable).toBe(true);
});

it('creates what was chosen at the press, once until there is an answer', async () => {
  const screen = view();
  screen.didClickProfessionBtn(undefined, '3');
  screen.didClickMagBtn();
  screen.editName.string = '七个字的好名字';
  screen.didClickCreateRoleBtn();
  // Changes after the press must not reach the request: it still carries the first name, job 3 and
  // sex 2.
  screen.editName.string = '改了';
  screen.didClickSwordBtn();
  // This press comes while the verdict is awaited, and the one after `decide` while the reply is;
  // neither may send a second request.
  screen.didClickCreateRoleBtn();
  decide({ result: true });
  screen.didClickCreateRoleBtn();
  expect(request.mock.calls).toEqual([[Proto_MAP.Login.MsgCreateRoleReq, { name: '七个字的好名字', job: 3, sex: 2 }]]);

  // A `msg` of 0 is told as a name that exists already. The typed text stays, and the reason also
  // becomes the placeholder.
  answer(0);
  expect([screen.editName.string, screen.editName.placeholder]).toEqual(['改了', lang.HaveExitName]);
  expect(tips).toHaveBeenCalledWith(lang.HaveExitName, '#FF0000');
  screen.didClickCreateRoleBtn();
  decide({ result: false, msg: '换一个' });
  expect(screen.editName.string).not.toBe('改了');

  screen.didClickCreateRoleBtn();
  expect(screen.btnCreate.interactable).toBe(false);
  // Without a link the button comes back by itself, and a verdict that arrives afterwards sends
  // nothing, so the count stays at one.
  kivra.Net._isNetLink = false;
  await pass(0.1);
  expect(screen.btnCreate.interactable).toBe(true);
  decide({ result: true });
  expect(request).toHaveBeenCalledTimes(1);
});

it('has a figure of its own for each job and sex', async () => {
  const pictures = Object.values(roleimage).map(({ image }) => recipe(`art/card/${image}`));
  // Images without a recipe are dropped first, so a missing or repeated figure would make the set
  // smaller than eight.
  expect(new Set(pictures.filter(Boolean)).size).toBe(8);
  view().didClickProfessionBtn(undefined, '4');
  view().didClickSwordBtn();
  await until(() => view().roleSpr.spriteFrame?.name.endsWith('player-sage-1-full'));
  expect(view().txtJob.string).toBe('谋士');
});
