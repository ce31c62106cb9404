import type { Common } from '../../../../content/made/messages';
import { ACTIVITY, BATTLE, BUTTON } from '../../../../content/names';
import { Attribute } from '../../../../content/rules/attributes';
import { BOSSES, floorWall, wallOf } from '../../../../content/rules/walls';
import { partOfDay } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { armyOf } from '../../battle/armies';
import { fight, Result } from '../../battle/fight';
import type { Wound } from '../../battle/fighter';
import { grown, troop } from '../../battle/lineups';
import { team } from '../../heroes/team';
import { whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { boxStates, claimBox, floorsOf, passed } from './floors';
import { SWEEPS, SWEPT, TOP_FLOOR } from './rules';

const { Activity } = proto;

/** Each morning all heroes are well, and stand before the first floor. */
const climb = partOfDay('endlessTrial', () => ({
  floor: 0,
  /** Floors that were fought for since the last sweep. */
  fought: 0,
  /** Who climbs today: the line-up of the first fight. */
  slots: [] as Common.Slot[],
  wounds: [] as Wound[],
}));

/** The first floor is held by those who hold the next stage of the campaign after this one. */
const FIRST_GUARDS = 100;

function guardsOf(floor: number) {
  const stage = FIRST_GUARDS + floor;
  return grown(troop(BOSSES + stage), floorWall(floor) / wallOf(stage));
}

const slotsOf = ({ slots }: ReturnType<typeof climb>, player: Player) =>
  slots.length ? slots : team(player.role).lineup;

/** Place, hit points and most hit points of all who climb, also of those who have fallen. */
function healthOf(player: Player): [pos: number, hp: number, most: number][] {
  const own = climb(player);
  return armyOf(player.role, { slots: slotsOf(own, player) }).map(({ pos, attributes }) => {
    const most = Math.floor(attributes[Attribute.HitPoints]);
    const { hp, of = most } = own.wounds.find(wound => wound.pos === pos) ?? { hp: most };
    return [pos, Math.ceil((most * hp) / of), most];
  });
}

function canSweep(player: Player): boolean {
  const { floor, fought } = climb(player);
  const health = healthOf(player);
  const sum = (index: 1 | 2) => health.reduce((all, each) => all + each[index], 0);
  return floor >= SWEEPS.from && fought >= SWEEPS.after && 100 * sum(1) > SWEEPS.percent * sum(2);
}

function stateOf(player: Player) {
  const { floor, fought, slots } = climb(player);
  return {
    selfList: healthOf(player).map(info => ({ info })),
    count: fought,
    passLv: floor,
    dailyStatus: slots.length ? 0 : 1,
  };
}
const boxesOf = (player: Player) => ({ statusList: boxStates(player), totalPassLv: floorsOf(player) });

function tellAll(player: Player): void {
  const { heroes } = team(player.role);
  const ownGroup = slotsOf(climb(player), player).flatMap(({ pos, uid }) => {
    const hero = heroes.find(each => each.uid === uid);
    if (!hero) return [];
    const { name = '', lead } = table('card')[hero.id];
    return { pos, name: lead ? player.role.name : name, imageId: hero.id };
  });
  player.send(Activity.MsgEndLessInfoRsp, { ...stateOf(player), ...boxesOf(player), ownGroup });
}
answer(Activity.MsgEndLessInfoReq, tellAll);
eachMorning(tellAll);

function tellProgress(player: Player): void {
  player.send(Activity.MsgUpdataEndLessRsp, stateOf(player));
  player.send(Activity.MsgUpdataListRsp, boxesOf(player));
}

/** Makes a handler for what leads higher. */
const climbing = (handler: (player: Player) => void) =>
  whileRuns(ACTIVITY.endlessDay, BUTTON.endlessTrial, player => {
    if (climb(player).floor >= TOP_FLOOR) throw new Refusal(ErrorId.AtMost);
    handler(player);
    tellProgress(player);
  });

/** Whoever does without a sweep can still have it before the next floor. */
answer(
  Activity.MsgEndLessBattleReq,
  climbing(player => {
    const { role, realm } = player;
    const own = climb(player);
    const health = healthOf(player);
    if (!health.some(([, hp]) => hp)) throw new Refusal();
    own.slots = slotsOf(own, player).map(slot => ({ ...slot }));
    const { report, own: after } = fight(armyOf(role, own), guardsOf(own.floor + 1), {
      type: BATTLE.endlessTrial,
      random: realm.random,
    });
    own.wounds = health.map(([pos, hp, of]) => ({ pos, hp: after.find(each => each.pos === pos)?.hp ?? hp, of }));
    if (report.result === Result.Won) {
      own.floor++;
      own.fought++;
      passed(player, own.floor, 1);
    }
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

answer(
  Activity.MsgEndLessSkipOffReq,
  climbing(player => {
    const own = climb(player);
    if (!canSweep(player)) throw new Refusal();
    const floors = Math.min(SWEPT, TOP_FLOOR - own.floor);
    own.floor += floors;
    own.fought = 0;
    passed(player, own.floor, floors);
  }),
);

answer(Activity.MsgGetEndLessRwdReq, (player, { key = 0 }) => {
  claimBox(player, key);
  player.send(Activity.MsgUpdataListRsp, boxesOf(player));
});
