/*
 * Runs a ladder of battles against overlords, who have to be beaten in order and pay at the first
 * victory. The one stored number, beaten, decides which level may be tried, whether a victory pays
 * and whether the ladder is finished. Each battle, won or lost, also goes to showFight, so that
 * others on the patrol map see it.
 */
import { BATTLE, BUTTON } from '../../../../content/names';
import { overlordStage } from '../../../../content/rules/walls';
import { part, type Role } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { armyOf } from '../../battle/armies';
import { fight, Result } from '../../battle/fight';
import { bossTeam } from '../../battle/stages';
import { readRewards } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { whileOpen } from '../../openings';
import { proto } from '../../protocol';
import { existing, Refusal } from '../../refusal';
import { showFight } from './travellers';

gives(BUTTON.overlords, 'cruiseboss.reward');

/** How many of them have fallen, one after the other. */
export const overlords = part('overlords', () => ({ beaten: 0 }));

/**
 * True as soon as no row follows the last one beaten.
 */
export const isLadderBeaten = (role: Role) => !table('cruiseboss')[overlords(role).beaten + 1];

answer(
  proto.Cruise.MsgBossBattleReq,
  whileOpen(BUTTON.overlords, (player, { lv = 0 }) => {
    const { role, realm } = player;
    const own = overlords(role);
    const { robotid = 0, reward = [] } = existing(table('cruiseboss')[lv]);
    // With 3 beaten, levels 1 to 4 can be fought and 5 is refused.
    if (lv > own.beaten + 1) throw new Refusal();
    const enemies = bossTeam(robotid, overlordStage(lv));
    const battle = fight(armyOf(role), enemies, { type: BATTLE.overlord, random: realm.random });
    showFight(player, battle);
    // An earlier level can be fought again, but that neither pays nor sets the count back.
    if (battle.report.result === Result.Won && lv > own.beaten) {
      own.beaten = lv;
      trade(player, { give: readRewards(reward) });
    }
    player.send(proto.Cruise.MsgBossBattleRsp, { bossLv: own.beaten });
    player.send(proto.History.MsgBattleRsp, battle.report);
  }),
);
