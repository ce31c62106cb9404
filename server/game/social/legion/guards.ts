/*
 * Lets a member fight the guards of the legion, level by level, and keeps the progress with the
 * role rather than the legion. A fight takes the next level from the beaten ones, builds the
 * enemies from a stage's troop, and puts the wounds of earlier tries back on the boss. Afterwards
 * either the new wounds are kept, or the level counts as beaten, a rest begins and the reward is
 * paid. Wounds are stored as a share of `WHOLE`, not as hit points.
 */
import type { Alliance as Messages } from '../../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER } from '../../../../content/names';
import { Attribute, WHOLE } from '../../../../content/rules/attributes';
import { guardsFrom, TOUGHNESS } from '../../../../content/rules/legions';
import { BOSSES } from '../../../../content/rules/walls';
import { part, type Role } from '../../../world/roles';
import { rowsBy } from '../../../world/row_index';
import { answer } from '../../answers';
import { armyOf } from '../../battle/armies';
import { fight } from '../../battle/fight';
import { type Fighter, survivors } from '../../battle/fighter';
import { troop } from '../../battle/lineups';
import { deed } from '../../deeds';
import { readRewards } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { spend } from '../../main/counts';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { ownLegion } from './legions';

gives(BUTTON.legion, 'alliprotect.reward');

/** `image` rows of a tiger, a bandit and a general with a mask. */
const IMAGES = [20311, 20307, 20312];
/** Seconds until a beaten guard can be fought again. */
const REST = 1800;

/** How far a role has come with each guard: levels beaten, wounds, rests. */
const guards = part('legionGuards', () => ({
  allipro: [] as Required<Messages.MsgProtectCacheRsp>['allipro'],
  proCache: [] as Messages.ProtectFight[],
  alliprocd: [] as Messages.ProtectRest[],
  proWin: 0,
}));

answer(proto.Alliance.MsgProtectCacheReq, player => {
  player.send(proto.Alliance.MsgProtectCacheRsp, guards(player.role));
});

const rowOf = rowsBy('alliprotect', 'type', 'lv');

/** The level that a role fights next; the last one again and again. */
function levelOf(role: Role, id: number): number {
  const beaten = guards(role).allipro.find(guard => guard.id === id)?.lv ?? 0;
  // With nothing beaten this gives 1. If a guard's last row is level 7 and 7 is beaten, there is
  // no row 8, so it gives 7 again.
  return rowOf(id, beaten + 1) ? beaten + 1 : beaten;
}

answer(proto.Alliance.MsgProtectFightReq, (player, { id = 0 }) => {
  const { role, realm } = player;
  ownLegion(player);
  const own = guards(role);
  const lv = levelOf(role, id);
  const guard = rowOf(id, lv);
  const now = realm.clock.seconds();
  // The rest is over at the very second it expires, 1800 seconds after the victory.
  const rests = own.alliprocd.some(rest => rest.id === id && rest.expired > now);
  if (!guard || rests) throw new Refusal(ErrorId.Busy);
  // Counted before the fight, so a lost try uses up a turn as well.
  spend(player, COUNTER.guards);
  deed(player, 'guard');

  const { boss, others } = enemies(id, lv, guard.name);
  const health = own.proCache.find(wounded => wounded.id === id)?.chcheHp ?? WHOLE;
  // Read after `enemies` has toughened the boss, so the share below is of the raised hit points.
  const most = boss.attributes[Attribute.HitPoints];
  const army = survivors([...others, boss], [{ pos: boss.pos, hp: health, of: WHOLE }]);
  // Relies on the boss still being listed when he has fallen, with 0 hit points.
  const hpOf = (after: { pos: number; hp: number }[]) => after.find(({ pos }) => pos === boss.pos)!.hp;
  const { report, other } = fight(armyOf(role), army, {
    type: BATTLE.legionProtect,
    random: realm.random,
    // Only the boss matters: the fight is won once he is down, whoever else still stands.
    isVictory: after => !hpOf(after.other),
  });
  const left = hpOf(other);
  own.proCache = own.proCache.filter(wounded => wounded.id !== id);
  // Rounded up, so that a boss with a sliver of health left is stored with at least 1 and not as
  // 0.
  if (left) own.proCache.push({ id, lv, chcheHp: Math.ceil((WHOLE * left) / most) });
  else {
    own.allipro = [...own.allipro.filter(beaten => beaten.id !== id), { id, lv }];
    // The old entry goes first, which leaves one rest for each guard; the same holds for beaten
    // levels and wounds.
    own.alliprocd = [...own.alliprocd.filter(rest => rest.id !== id), { id, expired: now + REST }];
    own.proWin++;
    trade(player, { give: readRewards(guard.reward ?? []) });
  }
  player.send(proto.History.MsgBattleRsp, report);
});

/** Those around the boss of a stage, and the guard in his place. */
function enemies(id: number, lv: number, name = ''): { boss: Fighter; others: Fighter[] } {
  const team = troop(BOSSES + guardsFrom(lv));
  const health = ({ attributes }: Fighter) => attributes[Attribute.HitPoints];
  // The fighter with the most hit points becomes the boss, and the rest keep their places around
  // him.
  const [leader, ...others] = team.sort((one, other) => health(other) - health(one));
  // Copied at each depth that changes, so the troop's own fighter keeps his look and hit points.
  const boss = {
    ...leader,
    look: { ...leader.look, name, imageId: IMAGES[id - 1] },
    attributes: { ...leader.attributes, [Attribute.HitPoints]: TOUGHNESS * health(leader) },
  };
  return { boss, others };
}
