import { moveBy, type Point } from '../../../engine';
import type { entity_newPlayer } from '../../../entities/entity_newPlayer';
import { Side } from '../../../global/battle';
import { getMathFloorArenaNum } from '../../../helpers/things/sorting';
import { currentStageRow } from '../../../helpers/ways/stages';
import type { BeginEntry } from '../../../mgrs/battle/report';
import { Config } from '../../../tables/config';
import { formation } from './formation';
import { MARCH_SPEED } from './marching_land';

/** An enemy of the stage, or one that a server's battle begins with. */
interface WaveEntry extends BeginEntry {
  attack?: number;
  skillId?: number;
}

/** By position, as those of the formation. */
const PLACES: Record<number, Point> = {
  1: { x: 206, y: 360 },
  2: { x: 178, y: 200 },
  3: { x: 150, y: 40 },
  4: { x: 360, y: 400 },
  5: { x: 332, y: 240 },
  6: { x: 304, y: 80 },
};

const WAVE_SECONDS = 3;
const FIGHT_DELAY = 0.8;
/** How far right of its place an enemy comes into sight; it comes as fast as the ground. */
const ENTRY = 200;
const ENTRY_SPEED = MARCH_SPEED / (ENTRY / 0.2);
const CHARGE = { distance: 50, seconds: 0.1 };

/** Attributes of a robot. */
const HIT_POINTS = 1;
const ATTACK = 2;

/** Brings enemy after enemy before the formation, and has them fight. */
export abstract class waves extends formation {
  /** All enemy units there are: a wave takes as many as it needs. */
  _enemyArr: entity_newPlayer[] = [];
  /** Seconds until the next wave, while one is to come. */
  _moveTime: number | undefined = WAVE_SECONDS;
  /** The wave to bring in; without it a random one of the stage comes. */
  _parBaseInfo: WaveEntry[] | undefined;

  /** Those of the wave that stand. */
  private enemies: entity_newPlayer[] = [];
  private isFightNear = false;

  /** A battle of the server has the stage. */
  protected abstract get isTaken(): boolean;

  override update(dt: number): void {
    super.update(dt);
    if (this._moveTime === undefined) return;
    this._moveTime -= dt;
    if (this._moveTime <= 0) this._addEnemy();
  }

  // ---- the march

  /** The formation marches on; the next wave comes in a while. */
  protected marchOn(): void {
    this._parBaseInfo = undefined;
    this._moveTime = WAVE_SECONDS;
    this.regroup();
    this.march();
    this.cleanAllEnemy();
  }

  // ---- a wave

  _addEnemy(): void {
    this._moveTime = undefined;
    this.cleanAllEnemy();
    const { enemies } = this;
    const wave = (this._parBaseInfo ?? drawWave()).filter(({ side }) => side !== Side.own);
    // nobody to wait for
    if (!wave.length) this.enemyArrived();
    wave.forEach((entry, place) => {
      const settle = (unit: entity_newPlayer) => {
        this._addObjList.push(() => {
          if (enemies === this.enemies) this.placeEnemy(unit, entry);
          else if (!unit.node.parent) unit.node.destroy();
        });
      };
      const unit = this._enemyArr[place];
      if (unit) settle(unit);
      else kivra.EntityMgr.createNewPlayer(settle, () => enemies === this.enemies && this.enemyArrived());
    });
  }

  private placeEnemy(unit: entity_newPlayer, parInfo: WaveEntry): void {
    const { node } = unit;
    const beginPos = PLACES[parInfo.pos];
    const isNew = !node.parent;
    Object.assign(unit, { side: Side.enemy, pos: parInfo.pos, beginPos, _mapCp: this, showTop: true, parInfo });
    unit.setPosition({ x: beginPos.x + ENTRY, y: beginPos.y });
    if (isNew) {
      this._enemyArr.push(unit);
      this.ndAddPar.addChild(node);
    } else {
      node.active = true;
      unit.initAnim();
      unit._setObjInfo();
    }
    this.enemies.push(unit);
    unit.batSpeed = ENTRY_SPEED;
    unit.moveBackPos(() => this.enemyArrived());
  }

  /** The first who stands before the formation ends the march. */
  private enemyArrived(): void {
    this.stopMove();
    if (this.isFightNear || this.isTaken) return;
    this.isFightNear = true;
    this.scheduleOnce(this.fight, FIGHT_DELAY);
  }

  private fight(): void {
    if (this.isTaken) return;
    const { CombatMgr, SkillMgr } = kivra;
    const enemies = this.enemies.map(({ parInfo }) => idleUnit(parInfo as WaveEntry));
    const rounds = CombatMgr.getCombatData(this.musterPartners(), enemies);
    SkillMgr._setFightObject(this._partners, this.enemies);
    SkillMgr.setBattleSpeed(1);
    SkillMgr.setRotateNode(this.ndAddAnim);
    SkillMgr.playRoundData(rounds);
  }

  /** Both sides charge. */
  _fightMove(): void {
    for (const { node } of this._partners) node.runAction(moveBy(CHARGE.seconds, CHARGE.distance, 0));
    for (const { node } of this.enemies) node.runAction(moveBy(CHARGE.seconds, -CHARGE.distance, 0));
  }

  /** Hides the enemies for the next wave. */
  cleanAllEnemy(): void {
    this.unschedule(this.fight);
    this.isFightNear = false;
    for (const unit of this.enemies) {
      unit.node.stopAllActions();
      unit.node.active = false;
      unit._attackFinishFunc = undefined;
      unit.cleanAndInit();
    }
    this.enemies = [];
  }
}

/** One of the waves of the next stage. */
function drawWave(): WaveEntry[] {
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

const idleUnit = ({ hp, attack = 0, pos, skillId = 0 }: WaveEntry) => ({
  hp,
  maxHp: hp,
  attack,
  pos,
  side: Side.enemy,
  skillId,
});
