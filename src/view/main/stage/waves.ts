import { moveBy, type Point } from '../../../engine';
import type { entity_newPlayer } from '../../../entities/entity_newPlayer';
import { Side } from '../../../global/battle';
import { getMathFloorArenaNum } from '../../../helpers/things/sorting';
import { currentStageRow } from '../../../helpers/ways/stages';
import type { BattleReport, BeginEntry } from '../../../mgrs/battle/report';
import { Config } from '../../../tables/config';
import { type Formation, placeIn } from './formation';
import type { main_scene_sys } from './main_scene_sys';
import { MARCH_SPEED } from './marching_land';

/** An enemy of the stage, or one that a server's battle begins with. */
export interface WaveEntry extends BeginEntry {
  attack?: number;
  skillId?: number;
}

/** By position, as those of the formation. */
const PLACES: Record<number, Point> = {
  1: { x: 206, y: 322 },
  2: { x: 178, y: 190 },
  3: { x: 150, y: 58 },
  4: { x: 360, y: 344 },
  5: { x: 332, y: 220 },
  6: { x: 304, y: 96 },
};

const FIGHT_DELAY = 0.8;
/** How far right of its place an enemy comes into sight; it comes as fast as the ground. */
const ENTRY = 200;
const ENTRY_SPEED = MARCH_SPEED / (ENTRY / 0.2);
const CHARGE = { distance: 50, seconds: 0.1 };

/** Attributes of a robot. */
const HIT_POINTS = 1;
const ATTACK = 2;

/** Brings enemies before the formation, wave after wave, and has them fight. */
export class Waves {
  /** All enemy units there are: a wave takes as many as it needs. */
  readonly units: entity_newPlayer[] = [];
  /** Those of the wave that stand. */
  private standing: entity_newPlayer[] = [];
  private isFightNear = false;

  constructor(
    private readonly stage: main_scene_sys,
    private readonly formation: Formation,
  ) {}

  bring(entries: readonly WaveEntry[]): void {
    this.clear();
    const { stage, standing } = this;
    const wave = entries.filter(({ side }) => side !== Side.own);
    // nobody to wait for
    if (!wave.length) this.arrived();
    wave.forEach((entry, place) => {
      const settle = (unit: entity_newPlayer) => {
        stage._addObjList.push(() => {
          if (standing === this.standing) this.place(unit, entry);
          else if (!unit.node.parent) unit.node.destroy();
        });
      };
      const unit = this.units[place];
      if (unit) settle(unit);
      else kivra.EntityMgr.createNewPlayer(settle, () => standing === this.standing && this.arrived());
    });
  }

  private place(unit: entity_newPlayer, parInfo: WaveEntry): void {
    const { stage } = this;
    const { node } = unit;
    const beginPos = placeIn(PLACES[parInfo.pos]);
    const isNew = !node.parent;
    Object.assign(unit, { side: Side.enemy, pos: parInfo.pos, beginPos, _mapCp: stage, showTop: true, parInfo });
    unit.setPosition({ x: beginPos.x + ENTRY, y: beginPos.y });
    if (isNew) {
      this.units.push(unit);
      stage.ndAddPar.addChild(node);
    } else {
      node.active = true;
      unit.initAnim();
      unit._setObjInfo();
    }
    this.standing.push(unit);
    unit.batSpeed = ENTRY_SPEED;
    unit.moveBackPos(() => this.arrived());
  }

  /** The first who stands before the formation ends the march. */
  private arrived(): void {
    const { stage } = this;
    stage.stopMove();
    if (this.isFightNear || stage.isTaken) return;
    this.isFightNear = true;
    stage.scheduleOnce(this.fight, FIGHT_DELAY);
  }

  private readonly fight = () => {
    const { stage, formation, standing } = this;
    if (stage.isTaken) return;
    const { CombatMgr, SkillMgr } = kivra;
    const enemies = standing.map(({ parInfo }) => idleUnit(parInfo as WaveEntry));
    const rounds = CombatMgr.getCombatData(formation.muster(), enemies);
    SkillMgr._setFightObject(formation.units, standing);
    SkillMgr.setBattleSpeed(1);
    SkillMgr.setRotateNode(stage.ndAddAnim, stage.ndAddPar);
    SkillMgr.playRoundData(rounds);
  };

  /** Both sides charge. */
  charge(): void {
    for (const { node } of this.formation.units) node.runAction(moveBy(CHARGE.seconds, CHARGE.distance, 0));
    for (const { node } of this.standing) node.runAction(moveBy(CHARGE.seconds, -CHARGE.distance, 0));
  }

  /** Hides the enemies for the next wave. */
  clear(): void {
    this.stage.unschedule(this.fight);
    this.isFightNear = false;
    for (const unit of this.standing) {
      unit.node.stopAllActions();
      unit.node.active = false;
      unit._attackFinishFunc = undefined;
      unit.cleanAndInit();
    }
    this.standing = [];
  }
}

/** One of the waves of the next stage. */
export function drawWave(): WaveEntry[] {
  const pools = currentStageRow()?.monster ?? [];
  const pool = Config('robotpool')?.[pools[getMathFloorArenaNum(0, pools.length)]];
  return (pool?.robotid ?? []).flatMap(([pos, id]) => {
    const robot = Config('robot')?.[id];
    if (!robot) return [];
    const { image: imageId, name, quality, baseattr = [], skill } = robot;
    const value = (attribute: number) => baseattr.find(([each]) => each === attribute)?.[1] ?? 0;
    const [hp, attack] = [value(HIT_POINTS), value(ATTACK)];
    return { side: Side.enemy, pos, hp, attack, skillId: skill?.[1], imgInfo: { imageId, name, quality } };
  });
}

/** The units that a report begins with, each with its looks. */
export function firstWave({ beginInfo = [], ownGroup = [], otherGroup = [] }: BattleReport) {
  return beginInfo.map(entry => {
    const looks = entry.side === Side.own ? ownGroup : otherGroup;
    return { ...entry, imgInfo: looks.find(({ pos }) => pos === entry.pos) };
  });
}

const idleUnit = ({ hp, attack = 0, pos, skillId = 0 }: WaveEntry) => ({
  hp,
  maxHp: hp,
  attack,
  pos,
  side: Side.enemy,
  skillId,
});
