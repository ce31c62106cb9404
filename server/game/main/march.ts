import type { Common } from '../../../content/made/messages';
import { WHOLE } from '../../../content/rules/attributes';
import { MINUTE } from '../../../content/rules/time';
import { part } from '../../world/roles';
import { table } from '../../world/tables';
import { readRewards } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { cardBonus } from '../offers/cards';
import { marchShare, raised } from '../offers/official_ranks';
import type { Player } from '../player';
import { campaign } from './progress';

gives(null, 'mainpass.hangreward');

/** Seconds: nobody wins fights faster, and no fight takes longer. */
const SHORTEST_FIGHT = 5;
const LONGEST_FIGHT = 600;

/** The formation marches on the stage and is paid for the time that it is seen there. */
const march = part('march', () => ({ paidAt: 0 }));

/** Cards raise two kinds of income. */
const RAISED: Record<number, 'exp' | 'coin'> = { 2: 'exp', 4: 'coin' };

/** What the player's stage yields in a time, after the last stage that one. */
export function stageYield(player: Player, seconds: number): Common.Reward[] {
  const { passLv } = campaign(player.role);
  const { hangreward = [] } = table('mainpass')[passLv + 1] ?? table('mainpass')[passLv] ?? {};
  return readRewards(hangreward).map(({ id, count }) => {
    const share = 1 + (RAISED[id] ? cardBonus(player, RAISED[id]) / WHOLE : 0);
    return { id, count: Math.round((count * seconds * share) / MINUTE) };
  });
}

/** Pays for the time since the last payment, whatever a client says it has won in it. Too early there is nothing. */
export function payMarch(player: Player): Common.Reward[] {
  const { role, realm } = player;
  const now = realm.clock.seconds();
  const seconds = now - Math.max(march(role).paidAt, role.lastlogin);
  if (seconds < SHORTEST_FIGHT) return [];
  const rewards = raised(stageYield(player, Math.min(seconds, LONGEST_FIGHT)), marchShare(role));
  trade(player, { give: rewards });
  march(role).paidAt = now;
  return rewards;
}
