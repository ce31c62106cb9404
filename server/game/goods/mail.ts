import type { Common, Mail } from '../../../content/made/messages';
import { CURRENCY, ITEM } from '../../../content/names';
import { part, type Role } from '../../world/roles';
import { answer } from '../answers';
import type { Game } from '../game';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, existing, Refusal } from '../refusal';
import { showGains } from './gains';
import { totals, trade } from './trade';

/** The client puts its own name for it. */
const SYSTEM = '&&SYSTEM&&';
/** `status` of a mail, and `state` of its gifts. */
const READ = 1;
const [CLAIMABLE, CLAIMED] = [1, 2];
/** The oldest that are done with make room for more. */
const KEPT = 100;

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
      { id: CURRENCY.gold, count: 200 },
      { id: CURRENCY.coin, count: 50_000 },
      { id: ITEM.recruitOrder, count: 5 },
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

/** A mail of the system: title and text are rows of `i18n`, which `titleStr` and `str` fill, or stand in these. */
interface Letter extends Partial<Pick<Mail.Mail, 'titleId' | 'txtId' | 'titleStr' | 'str'>> {
  attach?: Common.Reward[];
}

/** Puts a mail into the box of a role, whether somebody plays it right now or not. */
export function post(game: Game, role: Role, letter: Letter): void {
  const box = mails(role);
  const player = game.playing(role.roleId);
  const mailId = Math.max(0, ...box.map(mail => mail.mailId)) + 1;
  const time = game.realm.clock.seconds();
  const state = letter.attach?.length ? CLAIMABLE : 0;
  const mail = { ...UNREAD, titleStr: '', ...letter, mailId, name: SYSTEM, time, state };
  box.push(mail);
  tell(player, Opt.Add, [mail]);
  const surplus = Math.max(0, box.length - KEPT);
  if (surplus) remove(role, player, box.filter(isDone).slice(0, surplus));
}

/** The same for news of the day: they take the place of those of earlier days that have the same title. */
export function postNews(game: Game, role: Role, letter: Letter): void {
  const today = game.realm.clock.startOf();
  const old = mails(role).filter(({ titleStr, time }) => titleStr === letter.titleStr && time < today);
  if (old.length) remove(role, game.playing(role.roleId), old);
  post(game, role, letter);
}

const isClaimable = ({ attach, state }: Mail.Mail) => !!attach?.length && state === CLAIMABLE;
const isDone = (mail: Mail.Mail) => (mail.attach?.length ? mail.state === CLAIMED : mail.status === READ);

function tell(player: Player | undefined, opt: Opt, changed: readonly Mail.Mail[]): void {
  player?.send(proto.Mail.MsgMailUpdate, { list: changed.map(mail => ({ opt, mail })) });
}

function remove(role: Role, player: Player | undefined, gone: readonly Mail.Mail[]): void {
  const box = mails(role);
  tell(player, Opt.Remove, gone);
  for (const mail of gone) box.splice(box.indexOf(mail), 1);
}

answer(proto.Mail.MsgMailListReq, player => {
  player.send(proto.Mail.MsgMailListRsp, { list: mails(player.role) });
});

answer(proto.Mail.MsgMailDataReq, (player, { mailId }) => {
  const mail = existing(mails(player.role).find(each => each.mailId === mailId));
  mail.status = READ;
  tell(player, Opt.Replace, [mail]);
});

answer(proto.Mail.MsgGetAttachmentReq, (player, { mailId }) => {
  const opened = mails(player.role).filter(mail => isClaimable(mail) && (!mailId || mail.mailId === mailId));
  if (!opened.length) throw new Refusal(ErrorId.NoReward);
  const gifts = totals(opened.flatMap(({ attach = [] }) => attach));
  trade(player, { give: gifts });
  for (const mail of opened) Object.assign(mail, { status: READ, state: CLAIMED });
  tell(player, Opt.Replace, opened);
  showGains(player, gifts);
});

answer(proto.Mail.MsgClearMailReq, player => remove(player.role, player, mails(player.role).filter(isDone)));
