import { CURRENCY } from '../../../content/names';
import { mails, post } from '../goods/mail';
import { command } from '../obey';
import { Opt } from '../opt';
import { proto } from '../protocol';
import { ENDS_SOON, warn } from '../warnings';

const GIFT = [{ id: CURRENCY.gold, count: 100 }];
/** Letters at once. */
const MOST = 1000;

/** mail1 TITLE TEXT COUNT: so many mails with a gift; the texts are i18n rows. */
command('mail1', ({ game, role }, words) => {
  const [titleId, txtId, count] = [words.number(), words.number(), words.number(MOST)];
  for (let sent = 0; sent < count; sent++) post(game, role, { titleId, txtId, attach: GIFT });
});

command('cleanmail', player => {
  const list = mails(player.role)
    .splice(0)
    .map(mail => ({ opt: Opt.Remove, mail }));
  player.send(proto.Mail.MsgMailUpdate, { list });
});

/** endsoon: everybody hears that the world will soon be stopped for maintenance. */
command('endsoon', ({ game }) => warn(game, ENDS_SOON));

/** Clients forget what was said with their next login. */
command('chatclean', ({ realm, serverId }) => {
  realm.chat.clear(serverId);
});
