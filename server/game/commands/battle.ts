import type { Common } from '../../../content/made/messages';
import { UNTRAINED } from '../../../content/rules/attributes';
import { table } from '../../world/tables';
import { armyOf } from '../battle/armies';
import { fight, Result } from '../battle/fight';
import type { Fighter } from '../battle/fighter';
import { heroAt, troop } from '../battle/lineups';
import { damageDone, lengthOf } from '../battle/tally';
import { showGains } from '../goods/gains';
import { command } from '../obey';
import type { Player } from '../player';
import { proto } from '../protocol';
import type { Words } from '../words';

const [ARREST, GIANT] = [11, 12];
/** A victory of these types is shown when its reward comes. */
const REWARDED = [1, 4, 5, 6, 7, 8, 9, ARREST, 14];

const PLACES = 6;

/**
 * battle TYPE OWN OTHER…: between any line-ups; further ones come as waves. A line-up is "me", a robotpool row, or
 * cards at a level: "10101,10104*60".
 */
command('battle', (player, words) => {
  const type = words.number();
  const own = lineup(player, words);
  const other = lineup(player, words);
  const waves: Fighter[][] = [];
  while (words.areLeft) waves.push(lineup(player, words));
  const { report } = fight(own, other, { type, random: player.realm.random, waves });
  player.realm.battles.keep(report, player.role.roleId);
  player.send(proto.History.MsgBattleRsp, report);
  tellDamage(player, report);
  const isShownLater = report.result === Result.Won && REWARDED.includes(type);
  if (isShownLater) showGains(player, [], type);
});

function lineup({ role }: Player, words: Words): Fighter[] {
  const word = words.text();
  if (word === 'me') return armyOf(role);
  const [ids, level] = word.split('*').map(part => part.split(',').map(Number));
  if (!level) return table('robotpool')[ids[0]] ? troop(ids[0]) : words.refuse();
  const [lv] = level;
  if (!(lv > 0) || ids.length > PLACES || !ids.every(id => table('card')[id])) words.refuse();
  return ids.map((id, place) => heroAt(place + 1, id, { ...UNTRAINED, lv }, role));
}

/** Boss battles rank who hurt the boss how much. */
function tellDamage(player: Player, report: Common.Report): void {
  const { roleId, name } = player.role;
  const damage = damageDone(report);
  const beginTime = player.realm.clock.seconds();
  const hitter = { roleId, name, totalAck: damage, attack: [damage], beginTime, time: lengthOf(report), rank: 1 };
  const boss = { id: 1, type: 1, hp: 0, status: 0, expired: 0, roleList: [hitter] };
  if (report.type === ARREST) player.send(proto.WorldBoss.MsgUpdateOneBossDataPsp, { bossInfo: boss });
  if (report.type === GIANT) player.send(proto.DZBoss.MsgUpdateDZBossDataPsp, { list: [boss] });
}
