/*
 * Rewards a player for the number of days on which they were there, in two series of seven. One
 * counter in the role's part serves both, so a day counts for each of them at once. `countDay`
 * runs on arrival and each morning, raises the counter at most once a day and then sends the
 * states. The days need not follow each other.
 */
import { ACTIVITY, BUTTON, CURRENCY, HERO, ITEM } from '../../../content/names';
import { logins as rules } from '../../../content/rules/activities/logins';
import { season } from '../../world/calendar';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning, greet } from '../arrival';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { claims } from './claims';

const { Activity } = proto;

// Each row is two pairs laid flat, an id and its count twice over, and its place gives the day
// from 1.
season({
  actId: ACTIVITY.sevenDays,
  every: 'always',
  rules: [
    [CURRENCY.gold, 100, ITEM.martialNotes, 60],
    [ITEM.recruitOrder, 2, ITEM.rankPill, 60],
    [CURRENCY.gold, 100, ITEM.refiningStone, 60],
    [ITEM.recruitOrder, 3, ITEM.breakthroughPill, 15],
    [CURRENCY.gold, 150, ITEM.starJade, 20],
    [ITEM.recruitOrder, 3, ITEM.darkIron, 10],
    [HERO.huangZhong, 1, CURRENCY.gold, 200],
  ].map(([id, count, other, amount], day) =>
    rules.day({ day: day + 1 }, [
      [id, count],
      [other, amount],
    ]),
  ),
});
// Seven rewards within fourteen days leave room to miss up to seven days.
season({
  actId: ACTIVITY.sevenSigns,
  every: 'once',
  to: 14,
  rules: (
    [
      [ITEM.martialNotes, 100],
      [CURRENCY.gold, 100],
      [ITEM.refiningStone, 100],
      [ITEM.recruitOrder, 2],
      [ITEM.quenchingOil, 50],
      [CURRENCY.gold, 200],
      [HERO.lvMeng, 1],
    ] as const
  ).map((reward, day) => rules.day({ day: day + 1 }, [reward])),
});

/** The days on which the player was there. */
const logins = part('loginDays', () => ({ count: 0, last: 0 }));

function countDay(player: Player): void {
  const day = player.realm.clock.day();
  const { count, last } = logins(player.role);
  // A second call on the same day changes nothing. With a count of 2 and a last day of 40, day 41
  // makes it 3 and 41.
  if (last !== day) Object.assign(logins(player.role), { count: count + 1, last: day });
  // This has to follow the count, or today's reward would not yet be earned when it is noted.
  signs.note(player);
  if (isFunctionOpen(player, BUTTON.sevenDays)) tellDays(player);
  // its button waits for this
  tellSigns(player);
}
greet(countDay);
eachMorning(countDay);

/**
 * The place counts from 0 and the rule's own `day` is not read: a count of 3 earns places 0, 1 and
 * 2. The order of the rules therefore decides which day each belongs to.
 */
const isEarned = ({ role }: Player, _rule: unknown, place: number) => place < logins(role).count;
const days = claims({ actId: ACTIVITY.sevenDays, isEarned });
/**
 * Only this series has a letter, as it ends, while the seven days run always.
 */
const signs = claims({ actId: ACTIVITY.sevenSigns, isEarned, letter: '七日签到' });

const tellDays = (player: Player) => player.send(Activity.MsgSevenLoginInfoUpdate, { awdStatus: days.states(player) });
answer(Activity.MsgSevenLoginInfoReq, tellDays);
answer(
  Activity.MsgSevenLoginRwdReq,
  whileOpen(BUTTON.sevenDays, (player, { pos = 0 }) => {
    days.claim(player, pos);
    player.send(Activity.MsgSevenLoginRwdRsp, { awdStatus: days.states(player) });
  }),
);

const tellSigns = (player: Player) => player.send(Activity.MsgSevenSignInfoRsp, { awdStatus: signs.states(player) });
answer(Activity.MsgSevenSignInfoReq, tellSigns);
answer(
  Activity.MsgSevenSignRwdReq,
  whileOpen(BUTTON.sevenSigns, (player, { pos = 0 }) => {
    signs.claim(player, pos);
    player.send(Activity.MsgSevenSignRwdRsp, { awdStatus: signs.states(player) });
  }),
);
