/*
 * Takes a legion through its life with two players: the leader plays in the client, the friend is
 * a bare role that sends requests. The leader founds it, lets the friend in, gives him an office,
 * fights a guard, and is finally removed by him. The tests build on each other through the legion,
 * the friend's link and the open views. Requests sent by the client return nothing to wait for, so
 * their effect is awaited in the store or on the page.
 */
import { beforeAll, expect, it } from 'vitest';
import { VIEW } from '../content/names';
import { proto } from '../server/game/protocol';
import type { Component, ComponentClass } from '../src/engine';
import { openDesignatedUI } from '../src/helpers/ways/navigation';
import { legion_member_sys } from '../src/view/social/legion/legion_member_sys';
import { legion_member_unit } from '../src/view/social/legion/legion_member_unit';
import { legion_req_unit } from '../src/view/social/legion/legion_req_unit';
import { legion_protect_unit } from '../src/view/social/legion_works/legion_protect_unit';
import { legion_list_sys } from '../src/view/social/legions/legion_list_sys';
import { signIn, startClient, until } from './client';
import type { Role } from './role';
import { useWorld } from './world';

const [LEADER, FRIEND] = ['子龙', '周瑜'];
const stage = useWorld({ testers: [LEADER, FRIEND] });
let friend: Role;

/**
 * Yields undefined while the frame is closed or shows another page, so it serves both for waiting
 * and for checking that a page is gone.
 */
const page = <T extends Component>(type: ComponentClass<T>): T | undefined =>
  kivra.ViewMgr.getUIByName('common_uibase_sys')?.getComponentsInChildren(type)[0];

beforeAll(async () => {
  // Unlike the leader's role below, this one does not leave: later tests go on asking through it.
  friend = await stage.startRole(FRIEND);
  await friend.command('setpass 60');
  const role = await stage.startRole(LEADER);
  for (const line of ['setpass 60', 'setrolelv 200', 'roledata gold 9000']) await role.command(line);
  // The role was needed just for the commands. It leaves before the client signs in under the same
  // name.
  role.leave();
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(stage.world);
  kivra.LoginMgr.account = LEADER;
  await signIn();
  await until(() => FirstLoadEnd);
});

it('founds a legion from the list of all, and is led to its members', async () => {
  openDesignatedUI(VIEW.legion);
  await until(() => page(legion_list_sys));
  kivra.Net.request(proto.Alliance.MsgNewAllianceReq, { name: '常山子弟' });
  await until(() => page(legion_member_sys));
  // The list must have made way for the members, not merely lie beneath them.
  expect(page(legion_list_sys)).toBeUndefined();
});

it('accepts who asks to join, and gives an office', async () => {
  const { MsgAllianceListRsp: legions } = await friend.ask(proto.Alliance.MsgAllianceListReq);
  const { id: allianceId } = legions!.list!.find(({ name }) => name === '常山子弟')!;
  await friend.ask(proto.Alliance.MsgJoinAllianceReq, { allianceId });
  // The friend's request reaches the client by a message of its own, a little after the friend has
  // his answer.
  await until(() => kivra.NewStore.getData('AliReqInfo').list?.length);
  page(legion_member_sys)!.didClickRequstList();
  const request = () => kivra.ViewMgr.getUIByName('legion_req_sys')?.getComponentsInChildren(legion_req_unit)[0];
  await until(request);
  request()!.didClickAgreeBtn();
  // Reads the rows as they are shown, while posts() below reads the store: the first proves that
  // the page follows, the second that the office has arrived.
  const names = () =>
    page(legion_member_sys)!
      .node.getComponentsInChildren(legion_member_unit)
      .map(row => row.lbName.string);
  await until(() => names().includes(FRIEND));
  const posts = () => kivra.NewStore.getData('allianceMemInfo').list!.map(({ name, pos }) => [name, pos]);
  const { roleId } = kivra.NewStore.getData('allianceMemInfo').list!.find(({ name }) => name === FRIEND)!;
  kivra.Net.request(proto.Alliance.MsgUpgradeMemberReq, { roleId, pos: 2 });
  await until(() => posts().some(([name, pos]) => name === FRIEND && pos === 2));
  // Leader and friend, with nobody listed twice after the changes.
  expect(posts()).toHaveLength(2);
});

it('fights a guard, and is back beside him afterwards', async () => {
  kivra.ViewMgr.closeUI('legion_req_sys');
  openDesignatedUI(VIEW.legion, { typeBtn: 4 });
  await until(() => page(legion_protect_unit));
  page(legion_protect_unit)!.didClickFight();
  await until(() => kivra.ViewMgr.getUIByName('battle_scene_sys'));
  // The frame is closed for the battle, so finding the page after the result means that it has
  // been opened anew.
  expect(kivra.ViewMgr.getUIByName('common_uibase_sys')).toBeNull();
  await until(() => kivra.ViewMgr.getUIByName('result_win_sys'));
  kivra.ViewMgr.closeUI('result_win_sys');
  await until(() => page(legion_protect_unit));
  expect(page(legion_protect_unit)).toMatchObject({ ndFight: { active: false }, ndRest: { active: true } });
});

it('is shown out when the legion has another leader who removes the player', async () => {
  const { list = [] } = kivra.NewStore.getData('allianceMemInfo');
  kivra.Net.request(proto.Alliance.MsgDemiseReq, { roleId: list.find(({ name }) => name === FRIEND)!.roleId });
  // The friend has to be leader before he can remove anybody. The client's own post turning to 2
  // shows that the handover is done.
  await until(() => kivra.NewStore.getData('roleInfo').roleData!.allipos === 2);
  await friend.ask(proto.Alliance.MsgKickMemberReq, { roleId: RoleId! });
  await until(() => !kivra.ViewMgr.getUIByName('common_uibase_sys'));
});
