import { BATTLE, BUTTON } from '../../../../content/names';
import { answer } from '../../answers';
import { armyOf } from '../../battle/armies';
import { fight, Result } from '../../battle/fight';
import { lengthOf } from '../../battle/tally';
import { whileOpen } from '../../openings';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { rivalAt, tellSoon, tellWar } from './fields';
import { moraleOf, READY, runningWar, settle, stateOf, warOf } from './war';

const { AllianceWar, History } = proto;

answer(
  AllianceWar.MsgAlliWarBattleReq,
  whileOpen(BUTTON.legion, (player, { sceneId = 0, pos = 0 }) => {
    const { role, realm } = player;
    const { fighters } = runningWar(player);
    const own = fighters[role.roleId];
    const rival = fighters[rivalAt(player, pos) ?? 0];
    const now = realm.clock.seconds();
    if (!own?.isThere || own.field !== sceneId || rival?.field !== sceneId) throw new Refusal(ErrorId.Gone);
    if (rival.aid === own.aid) throw new Refusal();
    if (now < own.ready) throw new Refusal(ErrorId.Tired);
    const person = realm.people.byId(rival.roleId);
    if (!person || stateOf(rival, now) !== READY) throw new Refusal(ErrorId.Busy);
    const { report } = fight(armyOf(role, { gains: moraleOf(own) }), person.army({ gains: moraleOf(rival) }), {
      type: BATTLE.legionWar,
      random: realm.random,
    });
    settle(own, rival, report.result === Result.Won, now + lengthOf(report));
    player.send(History.MsgBattleRsp, report);
    tellSoon(player, sceneId);
    const other = player.game.playing(rival.roleId);
    if (other) tellWar(other);
  }),
);

/** Who has seen the end rests from now on, and comes back to the field by itself. */
answer(AllianceWar.MsgEndBattleReq, player => {
  const own = warOf(player).fighters[player.role.roleId];
  const now = player.realm.clock.seconds();
  if (!own || own.fights <= now) return;
  const early = own.fights - now;
  own.fights = now;
  own.rests -= early;
  own.ready -= early;
  tellSoon(player, own.field);
});
