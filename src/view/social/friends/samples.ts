import type { Samples } from '../../dev/kit/sample';

const [ME, OTHER] = [100_001, 7];
const list = [
  { roleId: OTHER, name: '醉卧沙场', msg: '今晚军团战，可来？', toId: ME, read: true },
  { roleId: ME, name: '白马听风', msg: '备马，这就来。', toId: OTHER, read: true },
];

function before(): void {
  globalThis.RoleId = ME;
}

export const samples: Samples = {
  friend_talk_sys: { before, data: { roleId: OTHER }, messages: { MsgPMLogin: { list } } },
  friend_talk_unit: { before, rows: list },
};
