import type { Common, Mail } from '../../../content/made/messages';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';

/** The client puts its own name for it. */
const SYSTEM = '&&SYSTEM&&';
const CLAIMABLE = 1;

/** Title and text stand in the mail itself, not in a table. */
const UNREAD = { titleId: 0, txtId: 0, status: 0, state: 0 };

export const mails = part<Mail.Mail[]>('mails', ({ name, created: time }) => [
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

/** A mail of the system; title and text are i18n rows. */
interface Letter {
  titleId: number;
  txtId: number;
  attach: Common.Reward[];
}

export function post(player: Player, letter: Letter): void {
  const box = mails(player.role);
  const mailId = Math.max(0, ...box.map(mail => mail.mailId)) + 1;
  const time = player.realm.clock.seconds();
  const mail = { ...UNREAD, ...letter, mailId, name: SYSTEM, time, titleStr: '', state: CLAIMABLE };
  box.push(mail);
  player.send(proto.Mail.MsgMailUpdate, { list: [{ opt: Opt.Add, mail }] });
}

answer(proto.Mail.MsgMailListReq, player => {
  player.send(proto.Mail.MsgMailListRsp, { list: mails(player.role) });
});
