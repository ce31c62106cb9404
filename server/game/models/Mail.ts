import type { Mail as Messages } from '../../../content/made/messages';
import { part } from '../../roles';
import { proto } from '../protocol';
import type { Handlers } from '.';

/** The client puts its own name for it. */
const SYSTEM = '&&SYSTEM&&';
const CLAIMABLE = 1;

/** Title and text stand in the mail itself, not in a table. */
const UNREAD = { titleId: 0, txtId: 0, status: 0, state: 0 };

const mails = part<Messages.Mail[]>('mails', ({ name, created: time }) => [
  {
    ...UNREAD,
    mailId: 1,
    name: SYSTEM,
    time,
    titleStr: '初入乱世',
    str: [`${name}，天下纷争方起，正是英雄用武之时。附上薄礼，助主公招兵买马、延揽贤才。`],
    attach: [
      { id: 1, count: 200 },
      { id: 4, count: 50_000 },
      { id: 1019, count: 5 },
    ],
    state: CLAIMABLE,
  },
  {
    ...UNREAD,
    mailId: 2,
    name: '水镜先生',
    time,
    titleStr: '致主公书',
    str: ['卧龙凤雏，得一可安天下。然贤者择主而事，愿主公先修己德，再问英雄。山野之人司马徽顿首。'],
  },
]);

export const Mail: Handlers<'Mail'> = {
  MsgMailListReq(player) {
    player.send(proto.Mail.MsgMailListRsp, { list: mails(player.role) });
  },
};
