import type { Common } from '../../../../content/made/messages';
import { BUTTON, SETTING } from '../../../../content/names';
import { HOUR, MINUTE } from '../../../../content/rules/time';
import { numbersIn, table } from '../../../world/tables';
import { multiplied, rewardsOf } from '../../goods/gains';
import { post } from '../../goods/mail';
import { gives } from '../../goods/ways';
import { earn, Way } from './exploits';
import type { City, Turn } from './war';

gives(BUTTON.countryWar, 'countrycity.reward');

/** Row of `i18n`: a text, with a link to a battle. */
const WITH_BATTLE = 2200005;
/** A governor's pay is kept for so many hours. */
const KEPT = 12;

const [PROTECTED] = numbersIn(SETTING.seatProtection);

export const heldFor = ({ now }: Pick<Turn, 'now'>, { governor, seated }: City): number =>
  governor ? now - seated : 0;

/** Whoever has just come to a seat is left alone. */
export const isProtected = (turn: Turn, city: City): boolean => !!city.governor && heldFor(turn, city) < PROTECTED;

const paidUntil = ({ seated, paid = 0 }: City) => Math.max(seated, paid);

/** What a city owes its governor, for whole hours. */
export function payIn({ now }: Pick<Turn, 'now'>, city: City): Common.Reward[] {
  const hours = city.governor ? Math.min(KEPT, Math.floor((now - paidUntil(city)) / HOUR)) : 0;
  return hours > 0 ? multiplied(rewardsOf(table('countrycity')[city.id].reward!), hours) : [];
}

/** He has got it: the hour that has begun counts on. */
export function settlePay({ now }: Pick<Turn, 'now'>, city: City): void {
  city.paid = now - ((now - paidUntil(city)) % HOUR);
}

/** Why somebody has lost a seat, and the battle that can be seen again. */
interface Loss {
  why: string;
  hisId?: number;
}

/** Somebody rules a city from now on, and no other one. */
export function seat(turn: Turn, city: City, roleId: number, loss?: Loss): void {
  const { war, now } = turn;
  unseat(turn, city, loss);
  for (const each of Object.values(war.cities)) if (each.governor === roleId) unseat(turn, each);
  Object.assign(city, { governor: roleId, seated: now });
}

/** Nobody rules it any more. Who did gets by mail what it still owes him, and hears why unless he left by himself. */
export function unseat(turn: Turn, city: City, loss?: Loss): void {
  const { server, news } = turn;
  const role = server.realm.roles.byId(city.governor);
  const attach = payIn(turn, city);
  if (role && (attach.length || loss)) {
    const { name } = table('countrycity')[city.id];
    const what = loss ? `${loss.why}，主公不再镇守${name}。` : `主公已移镇他城，不再镇守${name}。`;
    const text = what + (attach.length ? '未领取的太守奖励，随信奉上。' : '');
    const words = loss?.hisId ? { txtId: WITH_BATTLE, str: [text, String(loss.hisId)] } : { str: [text] };
    post(server.game, role, { titleStr: '太守卸任', ...words, attach });
  }
  Object.assign(city, { governor: 0, seated: 0, paid: 0 });
  news.cities.add(city);
}

/** Each hour on a seat is worth exploits. Who is gone leaves it. */
export function reign(turn: Turn): void {
  for (const city of Object.values(turn.war.cities)) {
    if (city.governor && !turn.server.realm.people.byId(city.governor)) unseat(turn, city);
    const held = heldFor(turn, city);
    if (held >= HOUR && held % HOUR < MINUTE) earn(turn.server, city.governor, Way.Rule);
  }
}
