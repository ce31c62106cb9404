import { refuse } from '../../helpers/tell';
import { nativeBridge } from '../../lib/host';
import { hostPage } from './host_page';

// What platforms ask of their players, who get a reward by mail for it.

const NO_ADDRESS = '没有下载链接';

const role = () => ({ roleId: RoleId ?? 0 });
export const claimShare = (): void => kivra.Net.request(Proto_MAP.System.MsgShareReq, role());

/** Asks the shell, else the host page; where there is neither, the favour counts as done. */
function ask(method: string, onPage: (() => void) | undefined, claim: () => void): void {
  if (nativeBridge()) kivra.SdkMgr.callNativeMethod(method);
  else (onPage ?? claim)();
}

export function requestShareMenu(): void {
  ask('shareMenu', hostPage().requestShareMenu, claimShare);
}

export function requestShortcut(): void {
  ask('shortcut', hostPage().requestShortcut, () => kivra.Net.request(Proto_MAP.System.MsgFollowReq, role()));
}

export function requestAttention(): void {
  ask('attention', hostPage().requestAttention, () => kivra.Net.request(Proto_MAP.System.MsgCareReq, role()));
}

export function requestDownload(address?: string): void {
  if (address) kivra.SdkMgr.openUrl(address);
  else refuse(NO_ADDRESS);
  kivra.Net.request(Proto_MAP.System.MsgLoadReq, role());
}

/** The reward follows, where nobody shows advertisements at once. */
export function playAdVideo(done: () => void): void {
  const page = hostPage();
  if (page.playAdVideo) page.playAdVideo(done);
  else done();
}

/** By the message that answers: what is told with the reward, and without. */
const ANSWERS = {
  MsgLoadRsp: ['微端下载成功, 请前往邮箱领取奖励', '微端下载成功, 您已领取过奖励'],
  MsgCareRsp: ['关注成功, 请前往邮箱领取奖励', '关注成功, 您已领取过奖励'],
  MsgFollowRsp: ['收藏成功, 请前往邮箱领取奖励', '收藏成功, 您已领取过奖励'],
} as const;
const SHARED = ['分享成功', '分享成功, 您已领取过奖励'];

export function hearOfFavours(): void {
  const { NewStore, ViewMgr, Net } = kivra;
  for (const name of Object.keys(ANSWERS) as (keyof typeof ANSWERS)[]) {
    NewStore.addStateLister(({ result }) => {
      ViewMgr.showAlert({ describe: ANSWERS[name][result ? 0 : 1] });
      if (result) Net.request(Proto_MAP.System.MsgGiveRwdStatusReq, {});
    }, name);
  }
  NewStore.addStateLister(({ result }) => ViewMgr.showTips(SHARED[result ? 0 : 1]), 'MsgShareRsp');
}
