import { getServTime } from './time';

/** Nobody is told of these: they come and go without the player's doing. */
const UNLOGGED = ['common_uibase_sys', 'login_reconnect_pop'];

/** Tells the login server what the player does; nobody waits for an answer. */
export function addHttpLog(record: { type?: string; [field: string]: unknown }): void {
  if (!record.type) return;
  const address = kivra.Http.addParamWithData(HOST, {
    ...record,
    module: 'Log',
    func: 'Rec',
    plat: PLANTFORM || 'MONO',
    subplat: ChannelId,
    servid: globalThis.ServId || ServerId,
    // after a sign-in with a password it would open the account
    accid: globalThis.OpenRealName ? undefined : kivra.LoginMgr.account,
    roleid: RoleId,
    time: getServTime(),
  });
  kivra.Http.sendGetRequest(address);
}

/** `opt`: 1 the view opens, 2 it closes. */
export function addUIActionLog(opt: number, view: string): void {
  if (globalThis.MiniGame || UNLOGGED.includes(view)) return;
  const { lv = null, gold = null, coin = null } = kivra.NewStore.getData('roleInfo').roleData ?? {};
  addHttpLog({ type: 'UIAction', uina: view, opt, lv, gold, coin });
}
