import type { Samples } from '../../dev/kit/sample';

const NAMES = ['桃园结义', '虎牢关', '官渡', '赤壁', '五丈原'];
/** Open, busy, full, new and under maintenance. */
const servers = NAMES.map((name, i) => ({ id: i + 1, servid: i + 1, name, url: '', state: [0, -1, -2, -3, -4][i] }));

function before(): void {
  kivra.LoginMgr.serverInfo = {
    result: true,
    serverlist: servers,
    accounlist: [{ serverid: 2, roleid: 7, lastlogin: 1, lastlogout: 1 }],
  };
  [, kivra.LoginMgr.selectServer] = servers;
}

export const samples: Samples = {
  login_sever_pop: { before },
  login_sever_unit: { before, rows: servers.map(server => ({ ...server, serverID: server.id, clickFunc() {} })) },
  login_severs_unit: {
    rows: ['最近登录', '1-20服'].map((name, i) => ({ name, tag: i, isSelect: !i, clickFunc() {} })),
  },
  login_strbtn_unit: {
    rows: [1, 2],
    made: (button, place) => button.setData({ name: ['用户协议', '隐私保护'][place] }),
  },
};
