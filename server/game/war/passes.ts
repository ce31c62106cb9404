/*
 * Lets a player fight his way through numbered passes and hold posts at levels he has reached. A
 * pass is won against a troop of campaign strength, and the victory raises the stored progress,
 * which in turn limits the posts he may attack. Posts taken by roles are stored per server, and
 * holders fills others with people of the world whenever it is asked. The list sent to players and
 * the opponent in a battle for a post therefore follow the same rule. The stored guards also
 * decide who gets the evening prize.
 */
import type { Common, RisePass } from '../../../content/made/messages';
import { BATTLE, BUTTON } from '../../../content/names';
import { BOSSES, passStage } from '../../../content/rules/walls';
import type { Person } from '../../world/people/person';
import type { Realm } from '../../world/realm';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { armyOf } from '../battle/armies';
import { duel } from '../battle/duel';
import { fight, Result } from '../battle/fight';
import { troop } from '../battle/lineups';
import { eveningPrize } from '../goods/evening_prizes';
import { readRewards, tellAttributes } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { passes } from './pass_progress';

gives(BUTTON.passes, 'risepass.showdrop', 'ownrise.reward');

/** Who has gone on so far beyond a post guards another one. */
const REACH = 10;

const postAt = rowsBy('ownrise', 'level');

/** Roles that guard posts, by the pass levels of these. */
const guards = ({ disk }: Realm, serverId: number) =>
  disk.open<Record<number, number>>(`posts/${serverId}`, () => ({}));

/** Who guards the posts: players, and people of the world who have just come so far. Some posts are free. */
function holders({ realm, serverId }: Pick<Player, 'realm' | 'serverId'>): Map<number, Person> {
  const taken = guards(realm, serverId);
  const people = realm.people.ofWorld(serverId).filter(({ riselv }) => riselv);
  // In ascending order, the search below finds the one with the lowest riselv who fits.
  people.sort((one, other) => one.riselv - other.riselv);
  const held = new Map<number, Person>();
  for (const { level = 0 } of Object.values(table('ownrise'))) {
    // A post at level 20 goes to somebody with a riselv from 20 to 29; with 30 he is already too
    // far.
    const place = people.findIndex(({ riselv }) => riselv >= level && riselv < level + REACH);
    // A stored guard comes before anybody else. Splicing a person out keeps him from getting a
    // second post. If nobody fits, place is -1, and the delete count of 0 is needed because splice
    // would otherwise remove the last person of the list.
    const person = taken[level] ? realm.people.byId(taken[level]) : people.splice(place, place < 0 ? 0 : 1)[0];
    if (person) held.set(level, person);
  }
  return held;
}

const posts = (player: Player): RisePass.Post[] =>
  [...holders(player)].map(([lv, { roleId, name, head }]) => ({ lv, roleId, name, head }));

answer(proto.RisePass.MsgRisePassInfoReq, player => {
  player.send(proto.RisePass.MsgRisePassInfoRsp, { riseLv: passes(player.role).riseLv, list: posts(player) });
});

// ---- the next pass

answer(
  proto.RisePass.MsgRisePassLvReq,
  whileOpen(BUTTON.passes, player => {
    const progress = passes(player.role);
    // Passes go strictly in order: with a riseLv of 7 only row 8 can be fought, and if there is no
    // such row, the player has reached the end.
    const next = table('risepass')[progress.riseLv + 1];
    if (!next) throw new Refusal(ErrorId.AtMost);
    const report = fightTroop(player, next.id);
    if (report.result === Result.Won) {
      progress.riseLv = next.id;
      trade(player, { give: readRewards(next.showdrop!) });
      tellAttributes(player, { riselv: next.id });
    }
    // Sent after a defeat too, then with the unchanged riseLv.
    player.send(proto.RisePass.MsgRisePassBattleRsp, { riseLv: progress.riseLv });
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** Those who hold a stage of the campaign are as strong as those of a pass. */
function fightTroop({ role, realm }: Player, pass: number): Common.Report {
  const options = { type: BATTLE.passes, random: realm.random };
  return fight(armyOf(role), troop(BOSSES + passStage(pass)), options).report;
}

// ---- posts

answer(
  proto.RisePass.MsgOwnPassBattleReq,
  whileOpen(BUTTON.passes, (player, { lv = 0 }) => {
    const { role, realm, serverId } = player;
    const holder = holders(player).get(lv);
    // The post must exist, lie no further than the passes taken and not be the player's own. With
    // a riseLv of 12, a post at level 20 is refused.
    if (!postAt(lv) || lv > passes(role).riseLv || holder?.roleId === role.roleId) throw new Refusal();
    // A held post means a duel with its holder; a free one is defended by the troop of the pass
    // with the same number.
    const report = holder ? duel(player, holder, BATTLE.passes, `第${lv}关`) : fightTroop(player, lv);
    if (report.result === Result.Won) {
      const taken = guards(realm, serverId);
      // a guard leaves the post before
      for (const [level, roleId] of Object.entries(taken)) if (roleId === role.roleId) delete taken[Number(level)];
      taken[lv] = role.roleId;
    }
    // Built again after the fight, so that a new guard is already in it.
    player.send(proto.RisePass.MsgOwnPassListRsp, { list: posts(player) });
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

// The guards are copied here, so a post that changes hands later does not alter the copy from
// which the prizes are worked out.
eveningPrize(
  ({ realm, serverId }) => ({ ...guards(realm, serverId) }),
  ({ roleId }, guarded) => {
    // A role is stored at one post at most, so the first match is the only one. Without a match lv
    // stays undefined and becomes NaN below, which is no level.
    const [lv] = Object.entries(guarded).find(([, guard]) => guard === roleId) ?? [];
    const post = postAt(Number(lv));
    return post && { title: '守关奖励', text: `主公镇守第${lv}关，今日奖励请查收。`, reward: post.reward! };
  },
);
