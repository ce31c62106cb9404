import { CURRENCY, SETTING } from '../../../content/names';
import { HOUR, MINUTE } from '../../../content/rules/time';
import { part } from '../../world/roles';
import { numbersIn } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { hoursAway } from '../offers/official_ranks';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { stageYield } from './march';

/** Seconds away: shorter absences are none. */
const SHORTEST = 60;

/** How often the yield is paid for each of the three claims. */
const FACTORS = [1, 2, 5];

/** Absences whose reward was not taken. */
const unrewarded = part('offline', () => ({ seconds: 0 }));

answer(proto.LogoutRwd.MsgGetLogoutRwdReq, (player, { id = 0 }) => {
  const away = unrewarded(player.role);
  const factor = FACTORS[id - 1];
  if (!factor || !away.seconds) throw new Refusal(ErrorId.NoReward);
  const price = numbersIn(SETTING.offlinePrices)[id - 1];
  const minutes = Math.ceil(away.seconds / MINUTE);
  const list = stageYield(player, minutes * MINUTE * factor);
  trade(player, { take: [{ id: CURRENCY.gold, count: price * Math.ceil(away.seconds / HOUR) }], give: list });
  away.seconds = 0;
  showGains(player, list);
});

/** The client offers a reward for what it hears here. */
function tellAbsence(player: Player): void {
  const { role, realm } = player;
  const earlier = unrewarded(role);
  const longest = hoursAway(role) * HOUR;
  const absence = realm.clock.seconds() - Math.max(role.lastlogin, role.lastlogout);
  // a short one is paid for at once: to double it is worth no gold
  if (absence > SHORTEST && absence < HOUR) trade(player, { give: stageYield(player, absence) });
  const curOut = absence >= HOUR ? Math.min(absence, longest - earlier.seconds) : 0;
  player.send(proto.LogoutRwd.MsgLogoutInfoRsp, { allLogout: earlier.seconds, curOut });
  earlier.seconds += curOut;
}
greet(tellAbsence);
