/*
 * Plays a banquet through the real client and a local world: one role holds it, the other finds it
 * by a chat line and seats a hero. The host is driven by requests alone, while the guest is the
 * client that signs in. The tests share that client and run in order, as the second starts from
 * the view that the first has opened.
 */
import { beforeAll, expect, it } from 'vitest';
import { ITEM } from '../content/names';
import { proto } from '../server/game/protocol';
import type { Component, ComponentClass } from '../src/engine';
import { banquet_home_sys } from '../src/view/city/banquet/banquet_home_sys';
import { banquet_home_unit } from '../src/view/city/banquet/banquet_home_unit';
import { banquet_up_unit } from '../src/view/city/banquet/banquet_up_unit';
import { common_chat_unit } from '../src/view/social/chat/common_chat_unit';
import { signIn, startClient, until } from './client';
import type { Role } from './role';
import { useWorld } from './world';

const [GUEST, HOST] = ['玄德', '孟德'];
const stage = useWorld({ testers: [GUEST, HOST] });
let host: Role;

/**
 * A view that is not open gives an empty list, so conditions can be polled before it appears.
 */
const all = <T extends Component>(view: string, type: ComponentClass<T>): T[] =>
  kivra.ViewMgr.getUIByName<string>(view)?.getComponentsInChildren(type) ?? [];
const home = () => all('banquet_base_sys', banquet_home_sys)[0];
const rowOf = (name: string) =>
  all('banquet_base_sys', banquet_home_unit).find(({ banData }) => banData?.roleName === name);

beforeAll(async () => {
  host = await stage.startRole(HOST);
  const guest = await stage.startRole(GUEST);
  for (const role of [host, guest]) await role.command('setpass 134');
  // Only the host holds a banquet, so only he gets an invitation.
  await host.command(`additem ${ITEM.invitation} 1`);
  // The client signs in as this role next, so the scripted one goes first.
  guest.leave();
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(stage.world);
  kivra.LoginMgr.account = GUEST;
  await signIn();
  await until(() => FirstLoadEnd);
});

it('leads from a line of the chat to the banquet that it invites to', async () => {
  await host.ask(proto.Banquet.MsgHoldBanquetReq, { id: 1 });
  const { MsgBanquetInfoRsp } = await host.ask(proto.Banquet.MsgBanquetInfoReq);
  // The key that the server gave this banquet is what the chat line carries.
  const { key } = MsgBanquetInfoRsp!.list!.find(({ roleName }) => roleName === HOST)!;
  await host.ask(proto.Chat.MsgSendWorldChatReq, { channel: 1, key });
  kivra.ViewMgr.showUI('common_email_sys', null, 0, {});
  await until(() => all('common_email_sys', common_chat_unit).length);
  all('common_email_sys', common_chat_unit)[0].clickShare();
  await until(() => home()?.ndHomeEnter.active);
  expect(kivra.ViewMgr.getUIByName('common_email_sys')).toBeNull();
  expect(home()).toMatchObject({ txtBanquetName: { string: '孟德的小宴' }, ndNoLog: { active: true } });
});

it('seats a hero there, and tells what that brings', async () => {
  home().didClickSend();
  await until(() => all('banquet_up_sys', banquet_up_unit).length);
  all('banquet_up_sys', banquet_up_unit)[0].didClickSelectItem();
  await until(() => kivra.ViewMgr.getUIByName('common_get_sys'));
  expect(kivra.ViewMgr.getUIByName('banquet_up_sys')).toBeNull();
  await until(() => rowOf(HOST)?.ndHaveEnter.active);
  rowOf(HOST)!.didClickThis();
  // With a hero seated, the same button no longer opens the choice of heroes.
  home().didClickSend();
  expect(kivra.ViewMgr.getUIByName('banquet_up_sys')).toBeNull();
});
