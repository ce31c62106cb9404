// Plays the roles that are named after the address of the world, all at once. Tells when everybody is in the game, and
// at the end the milliseconds that each request took.
import { setTimeout as sleep } from 'node:timers/promises';
import { proto } from '../../../server/game/protocol';
import { type Role, startRole } from '../../../test/role';

const [url, ...names] = process.argv.slice(2);
/** In milliseconds: somebody in a hurry, who taps on something every second. */
const TIME = 40_000;
const PAUSE = 1000;

const waits: number[] = [];

const deeds: ((role: Role) => Promise<unknown>)[] = [
  role => role.ask(proto.MainPass.MsgMainPassFightReq),
  role => role.ask(proto.MainPass.MsgHangRewardReq),
  role => role.ask(proto.Race.MsgBattleListInfoReq),
  role => role.ask(proto.Race.MsgRaceBattleReq, { rank: 3 }),
  role => role.ask(proto.Activity.MsgDrawCardReq, { id: 1 }),
  role => role.ask(proto.Task.MsgTaskListReq),
  role => role.ask(proto.Arena.MsgArenaInfoReq, { roleId: 0 }),
  role => role.ask(proto.RankList.MsgGetRankListReq, { type: 10 }),
  role => role.ask(proto.Mall.MsgMallBuyInfoReq),
  role => role.ask(proto.RisePass.MsgRisePassInfoReq),
  role => role.ask(proto.MainCity.MsgCityLevyReq),
  role => role.ask(proto.DailyPass.MsgDailyPassBattleReq, { type: 1 }),
  role => role.ask(proto.Friend.MsgCommendFriendListReq),
  role => role.ask(proto.Chat.MsgSendWorldChatReq, { channel: 1, msg: '军团战还差两人，速来！' }),
  role => role.ask(proto.Mail.MsgMailListReq),
];

async function play(role: Role, first: number): Promise<void> {
  await sleep((PAUSE * first) / names.length);
  for (let turn = 0; turn < TIME / PAUSE; turn++) {
    const begin = performance.now();
    await deeds[(first + turn) % deeds.length](role);
    const wait = performance.now() - begin;
    waits.push(wait);
    await sleep(Math.max(0, PAUSE - wait));
  }
}

const roles: Role[] = [];
for (const name of names) roles.push(await startRole({ url }, name));
process.send?.('ready');
await Promise.all(roles.map(play));
process.send?.(waits);
for (const role of roles) role.leave();
process.disconnect();
