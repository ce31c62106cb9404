import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { pass, startClient, until } from '../../../../test/client';
import { useWorld } from '../../../../test/world';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import type { role_create_unit } from './role_create_unit';

const stage = useWorld();
const view = () => kivra.ViewMgr.getUIJsByName('role_create')!;
const tips = vi.fn();
const request = vi.fn();
/**
 * Callback of the latest name check. Holding it back lets a test act between the press and the
 * verdict.
 */
let decide: (verdict: { result: boolean; msg?: string }) => void;

/**
 * Here 0 means that the name is taken; a number above 0 would be the id of a new role and leave
 * the button locked.
 */
const answer = (msg: number) => kivra.NewStore.dispatchData(Proto_MAP.Login.MsgCreateRoleRsp.id, { msg });

beforeAll(async () => {
  await startClient(stage.world);
  await new Promise<unknown>(done => kivra.ResMgr.initLoginConfig(done));
  kivra.CodeBase.loadErrCnData();
  Object.assign(kivra.ViewMgr, { showTips: tips });
  // Without a link, `update` would drop a pending creation at the next frame.
  Object.assign(kivra.Net, { request, _isNetLink: true });
  Object.assign(kivra.SdkMgr, {
    checkComments: (_text: string, _type: number, done: typeof decide) => {
      decide = done;
    },
  });
  kivra.ViewMgr.showUI('role_create');
  // A name appears only once the tables are loaded, so it tells that the view is ready.
  await until(() => view()?.editName.string);
});

beforeEach(() => {
  tips.mockClear();
  request.mockClear();
});

// Eight characters are one too many, as the seven of a later test pass. Each name is refused
// before the view locks, which is why the button stays usable.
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

it('proposes a name for the sex that is chosen, and keeps one that the player wrote', () => {
  const screen = view();
  // An empty cell becomes '?', since every name ends with an empty string and the check would then
  // prove nothing.
  const given = (column: 'qFemalename' | 'qMalename') =>
    Object.values(Config('randomrolename')!).map(row => String(row[column] || '?'));
  const fits = (column: Parameters<typeof given>[0]) =>
    given(column).some(name => screen.editName.string.endsWith(name));
  screen.didClickMagBtn();
  // Needed because the name left by the test before is not a proposal, and a change of sex
  // replaces only proposals.
  screen.randomBtnClick();
  expect(fits('qFemalename')).toBe(true);
  screen.didClickSwordBtn();
  expect(fits('qMalename')).toBe(true);
  screen.editName.string = '子龙';
  screen.didClickMagBtn();
  expect(screen.editName.string).toBe('子龙');
});

it('creates what was chosen at the press, once until there is an answer', async () => {
  const screen = view();
  screen.didClickProfessionBtn(undefined, '3');
  screen.didClickMagBtn();
  screen.editName.string = '七个字的好名字';
  screen.didClickCreateRoleBtn();
  // Changes after the press must not reach the request: the choice was copied when the button was
  // pressed.
  screen.editName.string = '改了';
  screen.didClickSwordBtn();
  screen.didClickCreateRoleBtn();
  decide({ result: true });
  screen.didClickCreateRoleBtn();
  expect(request.mock.calls).toEqual([[Proto_MAP.Login.MsgCreateRoleReq, { name: '七个字的好名字', job: 3, sex: 2 }]]);

  answer(0);
  expect([screen.editName.string, screen.editName.placeholder]).toEqual(['改了', lang.HaveExitName]);
  expect(tips).toHaveBeenCalledWith(lang.HaveExitName, '#FF0000');
  screen.didClickCreateRoleBtn();
  decide({ result: false, msg: '换一个' });
  // A failed check draws a new name, whereas a taken one leaves what was typed.
  expect(screen.editName.string).not.toBe('改了');

  screen.didClickCreateRoleBtn();
  kivra.NewStore.dispatchData(Proto_MAP.System.MsgError.id, { errorId: 1 });
  expect(screen.btnCreate.interactable).toBe(true);

  screen.didClickCreateRoleBtn();
  expect(screen.btnCreate.interactable).toBe(false);
  kivra.Net._isNetLink = false;
  await pass(0.1);
  expect(screen.btnCreate.interactable).toBe(true);
  // This verdict comes after the lost link has dropped the choice, so it must not send a second
  // request.
  decide({ result: true });
  expect(request).toHaveBeenCalledTimes(1);
});

it('turns the ring of all roles to whoever is chosen, and chooses whoever it is turned to', async () => {
  const screen = view();
  const expectRole = async (index: number, model: string, job: string) => {
    const { vexaEllipse, figure, txtJob } = screen;
    // The index alone is not enough; the front role must also have come to rest at x = 0. A
    // missing node counts as 1 and keeps the wait going.
    await until(() => vexaEllipse.getSelectIndex() === index && Math.abs(vexaEllipse.getSelectNode()?.x ?? 1) < 0.01);
    await pass(0.1);
    const front = vexaEllipse.getSelectNode()?.getComponent('role_create_unit') as role_create_unit;
    expect([front.isLit, front.role.model, figure._cardPath, txtJob.string]).toEqual([true, model, model, job]);
  };
  screen.didClickProfessionBtn(undefined, '4');
  screen.didClickSwordBtn();
  await expectRole(6, 'player-sage-1', '谋士');
  // The second press falls while the ring is turning and is ignored, so 6 moves on to 7 and not to
  // 0.
  for (let press = 0; press < 2; press++) screen.didClickSelect(undefined, 1);
  await expectRole(7, 'player-sage-2', '谋士');
  // Wraps round the eight roles: (7 + 1 + 8) % 8 = 0.
  screen.didClickSelect(undefined, 1);
  await expectRole(0, 'player-spear-1', '猛将');
  screen.vexaEllipse.scrollToIndex(3);
  await expectRole(3, 'player-guard-2', '铁卫');
  await until(() => screen.figure._animation?.clips.has('art/role/player-guard-2/act02'));
});
