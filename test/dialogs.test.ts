/*
 * Drives the client's view manager inside the test process: tips, reward tips, questions, notices
 * and the loading circle are asked for through kivra.ViewMgr, and the outcome is read from the
 * nodes and components that appear. The client starts once and all tests share it with its scene,
 * so their order counts: the test about the middle, for one, takes the tips unit that the first
 * test brought up without waiting for it. Tests that open a dialog have to see it closed again,
 * since the next one finds it by the same name.
 */
import { beforeAll, expect, it } from 'vitest';
import { engine, type Label, type Node, scene } from '../src/engine';
import { type broadcast_unit, scrollSeconds } from '../src/view/common/tips/broadcast_unit';
import type { main_tips_unit } from '../src/view/common/tips/main_tips_unit';
import { pass, startClient, until } from './client';
import { useWorld } from './world';

const stage = useWorld();
const ALERT = 'common_alert6_pop';
const alert = () => kivra.ViewMgr.getUIJsByName(ALERT)!;
const unitOf = <T>(name: string) => kivra.ViewMgr.getInfoView().find(name)?.getComponent(name) as T;

beforeAll(async () => {
  await startClient(stage.world);
  // Waiting for the callback of initConfigData keeps the order: the language data is loaded only
  // after the config data has reported back.
  await new Promise<unknown>(done => kivra.ResMgr.initConfigData(done, 'coma.tif'));
  kivra.CodeBase.loadLangCnData();
});

it('starts one tip a frame, none twice, and lets each float away', async () => {
  kivra.ViewMgr.showTips('元宝不足');
  kivra.ViewMgr.showTips('元宝不足');
  kivra.ViewMgr.showTips('背包已满');
  await until(() => unitOf('main_tips_unit'));
  const { ndContent } = unitOf<main_tips_unit>('main_tips_unit');
  // Three calls leave two children, because the repeated text adds none of its own.
  await until(() => ndContent.children.length === 2);
  const [first] = ndContent.children as [Node];
  expect(first.children[0].height).toBe(72);
  // With 0 digits toBeCloseTo allows less than 0.5 either way, so the number that until resolves
  // to must lie between 2 and 3.
  expect(await until(() => !ndContent.children.length)).toBeCloseTo(2.5, 0);
});

it('keeps what was gained back while something new is celebrated', async () => {
  const celebration = 'main_newfunc_pop';
  kivra.ViewMgr.showRewardTips('获得 铜钱');
  await until(() => unitOf('main_reward_unit'));
  const { ndContent } = unitOf<main_tips_unit>('main_reward_unit');
  await until(() => ndContent.children.length);
  // The first reward has to come and go before the celebration opens. Otherwise its node would
  // still be counted below, where none may be there.
  await until(() => !ndContent.children.length);
  await new Promise<unknown>(opened => kivra.ViewMgr.showUI(celebration, opened, 0, []));
  kivra.ViewMgr.showRewardTips('获得 元宝');
  // Half a second is room for the new reward to show by mistake; only closing the celebration may
  // let it out.
  await pass(0.5);
  expect(ndContent.children).toHaveLength(0);
  kivra.ViewMgr.closeUI(celebration);
  await until(() => ndContent.children.length === 1);
});

it('stands in the middle, whatever size the window takes', async () => {
  const tips = unitOf<main_tips_unit>('main_tips_unit').node;
  const middle = () => tips.toWorld({ x: 0, y: 0 }).x / scene.width;
  scene.setSize(960, 1280);
  await pass(0.1);
  // At a width of 960 the unit must stand at 480. The default of two digits leaves less than 0.005
  // of the width, here 4.8.
  expect(middle()).toBeCloseTo(0.5);
  // The scene is shared, so without this the later tests would run at the wide size.
  scene.setSize(720, 1280);
});

it('asks the last of several questions, and answers once', async () => {
  const answers: string[] = [];
  kivra.ViewMgr.showAlert({ describe: '第一问', sureCallback: () => answers.push('first') });
  kivra.ViewMgr.showAlert({ describe: '第二问', oneButton: true, destroyCallback: () => answers.push('replaced') });
  await until(() => alert()?.node.opacity === 255);
  expect(alert().rtDescribe.string).toBe('第二问');
  // Replaces the second question while it is open, which puts 'replaced' first into answers. This
  // one gives neither oneButton nor a title, so the middle button must be off again and the title
  // filled from elsewhere. The sureCallback of the first question never runs, as 'first' is
  // missing at the end.
  kivra.ViewMgr.showAlert({
    sureCallback: () => answers.push('sure'),
    cancelCallback: () => answers.push('cancel'),
    destroyCallback: () => answers.push('gone'),
  });
  expect([alert().btnSureMiddle.active, alert().txtTitle.string !== '']).toEqual([false, true]);
  // Held in a variable because alert() looks the dialog up by name each time, and after the first
  // click that name may lead nowhere. The second click must not add another 'sure'.
  const dialog = alert();
  dialog.onBtnSureClick();
  dialog.onBtnSureClick();
  engine.step(0.1);
  expect(answers).toEqual(['replaced', 'sure', 'gone']);
});

it('shows nothing of the question before, and lets a question that is replaced ask again', async () => {
  // The callback names its own question, so the old one asks again in the very moment it is
  // replaced. The newcomer has to win over that call, and the two must not replace each other
  // without end.
  const again = { describe: '旧', scroll: true, destroyCallback: () => kivra.ViewMgr.showAlert(again) };
  kivra.ViewMgr.showAlert(again);
  await until(() => alert());
  kivra.ViewMgr.showAlert({ describe: '新' });
  // A message stands in one of two text fields. The old one asked for scroll, so rtDesScroll is
  // checked to be empty and not only rtDescribe to be new.
  expect([alert().rtDescribe.string, alert().rtDesScroll.string]).toEqual(['新', '']);
  alert().close();
});

it('grows with its message, counts down and closes by itself', async () => {
  kivra.ViewMgr.showAlert({ describe: '一<br/>二<br/>三<br/>四<br/>五<br/>六', closeTime: 3 });
  await until(() => alert());
  const { ndBgBig, ndBgDes, rtDescribe, txtCloseTime } = alert();
  // Both backgrounds follow the height of the text: one that is 180 high needs 200 for ndBgDes and
  // 400 for ndBgBig.
  expect([ndBgDes.height, ndBgBig.height]).toEqual([rtDescribe.node.height + 20, rtDescribe.node.height + 220]);
  // Seeing 2 after a closeTime of 3 proves that the countdown runs; the dialog then has to go
  // without a click.
  await until(() => txtCloseTime.string === '(2s)');
  await until(() => !kivra.ViewMgr.isUIExit(ALERT));
});

it('runs notices across the top one after the other, urgent ones at once', async () => {
  const push = (txtId: number, channel = 3) => ({ msgList: [{ channel, roleId: 1, msg: { txtId, str: ['曹操'] } }] });
  const text = () =>
    (unitOf<broadcast_unit>('broadcast_unit').rtText.node.getComponent('RichText') as unknown as Label).string;
  // Sent while nothing runs yet, so that an undefined current notice shows that channel 1 is
  // passed over. After the next push this could not be told.
  kivra.ViewMgr.showBroadcast(push(0, 1) as never);
  expect(kivra.ViewMgr.getCurShowBroadcast()).toBeUndefined();
  kivra.ViewMgr.showBroadcast(push(0) as never);
  expect(text()).toBe('曹操');
  kivra.ViewMgr.showBroadcast(push(1001634) as never);
  // The pair is compared as a whole: this fails only if one notice waits and the old text still
  // stands. Either a different queue or a different text is enough.
  expect([kivra.ViewMgr.getBroadcastInfo().length, text()]).not.toEqual([1, '曹操']);
  // The seconds do not simply grow with the number: 110 gives 10, while 120 gives 8.
  expect([125, 110, 120, 60].map(scrollSeconds)).toEqual([12, 10, 8, 8]);
  await pass(10);
  expect(unitOf<broadcast_unit>('broadcast_unit').node.active).toBe(false);
});

it('shows one circle for all loads, and leaves a message about the connection alone', async () => {
  const { ViewMgr } = kivra;
  ViewMgr.showLoadingCircle('a');
  ViewMgr.showLoadingCircle('b');
  expect([ViewMgr.isShowMaskBtn(), SHOWLOADCIRCLE]).toEqual([true, true]);
  await until(() => ViewMgr.getUIByName('login_reconnect_pop'));
  expect(ViewMgr.isShowMaskBtn()).toBe(false);
  // The circle belongs to all names that asked for it, so it stays while 'b' is still loading and
  // goes with the last of them.
  ViewMgr.hideLoadingCircle('a');
  expect(ViewMgr.isUIShow('login_reconnect_pop')).toBe(true);
  ViewMgr.hideLoadingCircle('b');
  expect([ViewMgr.isUIShow('login_reconnect_pop'), SHOWLOADCIRCLE]).toEqual([false, false]);

  // The circle and the message about the connection use the same view. Once setData has given it
  // type 2, the end of the load 'c' must not close it, even though that load had asked for the
  // view first.
  ViewMgr.showLoadingCircle('c');
  ViewMgr.showWith('login_reconnect_pop', pop => pop.setData({ type: 2 }));
  ViewMgr.hideLoadingCircle('c');
  await until(() => ViewMgr.getUIByName('login_reconnect_pop'));
  expect(ViewMgr.isUIShow('login_reconnect_pop')).toBe(true);
});
