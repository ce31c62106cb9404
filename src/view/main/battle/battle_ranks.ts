import { SETTING } from '../../../../content/names';
import { moveBy, Node, type Point } from '../../../engine';
import type { entity_newPlayer } from '../../../entities/entity_newPlayer';
import { Side } from '../../../global/battle';
import { stretch } from '../../../global/limits';
import {
  type BattleReport,
  type BeginEntry,
  type LookEntry,
  otherSide,
  type SidePos,
} from '../../../mgrs/battle/report';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

/** Where the two sides of the screen stand. */
const COLUMNS: Record<number, number> = { 1: 230, 2: 490 };
const FIGURE_PERCENT = 86;
const MOST_ROWS = 6;
const MIDDLE_ROW = 3.5;
/** For each row that stays free, but not for more than some of them. */
const GROWTH = { each: 0.06, rows: 3 };
/** In close ranks every second fighter steps forward, so that nobody is hidden, and the rival before him stays back. */
const STEP_OUT = 62;
/** How much further apart rows may stand in a high window. */
const WIDEST = 1.25;

/** Names and bars of the fallen. */
const PALE = 110;

/** Later waves run in from behind. */
const ENTRY = { distance: 200, seconds: 0.1, rest: 0.2 };

/** The fighters of a report on their places: one comes in a frame, and the battle waits for all who can come. */
export abstract class battle_ranks extends view_base {
  ndAddPar!: Node;
  /** Names and bars: they stay while their fighters run about. */
  ndBars!: Node;

  _battleInfo: BattleReport = { type: 0, isHistory: false, exchange: false, result: 0 };
  /** The player's team is side 2 of the report. */
  _exchange = false;
  _battleType = 0;
  /** Side 1 of the report, and side 2 as far as its present wave. */
  _myHeroArr: entity_newPlayer[] = [];
  _enemyArr: entity_newPlayer[] = [];
  _waveCount = 1;

  /** The wave that takes its places. */
  private _parBaseInfo: readonly BeginEntry[] = [];
  private _addOtherObjList: [entity_newPlayer, BeginEntry][] = [];
  private _addNum = 0;
  private bars: { unit: entity_newPlayer; node: Node }[] = [];

  /** Everybody of the wave stands. */
  protected abstract wavePlaced(): void;

  _setBatData({ battleInfo }: { battleInfo: BattleReport }): void {
    this._battleInfo = battleInfo;
    this._exchange = battleInfo.exchange;
    this._battleType = battleInfo.type;
  }

  _setParInfo(): void {
    const { beginInfo = [], ownGroup = [], otherGroup = [] } = this._battleInfo;
    this.addPartners(beginInfo, side => (side === Side.own ? ownGroup : otherGroup));
  }

  /** Brings in the enemies of a later wave. The fallen stay where they lie. */
  addWaveData(wave: number): void {
    const { robotInfo = [], robotGroup = [] } = this._battleInfo;
    const isNext = ({ pass }: { pass: number }) => pass === wave - 1;
    const looks = robotGroup.find(isNext)?.group ?? [];
    this._waveCount = wave;
    this._enemyArr = [];
    for (const { unit, node } of this.bars) if (unit.side !== Side.own) node.destroy();
    this.bars = this.bars.filter(({ node }) => node.isValid);
    this.addPartners(robotInfo.find(isNext)?.info ?? [], () => looks);
  }

  private addPartners(wave: readonly BeginEntry[], looksOf: (side: number) => readonly LookEntry[]): void {
    this._parBaseInfo = wave;
    this._addNum = 0;
    if (!wave.length) this.wavePlaced();
    for (const entry of wave) {
      const imgInfo = looksOf(entry.side).find(({ pos }) => pos === entry.pos);
      const arrived = (unit: entity_newPlayer) => {
        if (this.isValid && wave === this._parBaseInfo) this._addOtherObjList.push([unit, { ...entry, imgInfo }]);
        else unit.node.destroy();
      };
      kivra.EntityMgr.createNewPlayer(arrived, () => wave === this._parBaseInfo && this.count());
    }
  }

  /** Makes room for another battle. */
  _removeAllPar(): void {
    for (const [unit] of this._addOtherObjList) unit.node.destroy();
    for (const holder of [this.ndAddPar, this.ndBars]) holder.destroyAllChildren();
    Object.assign(this, { _myHeroArr: [], _enemyArr: [], _addOtherObjList: [], bars: [], _waveCount: 1 });
  }

  private count(): void {
    this._addNum++;
    if (this._addNum < this._parBaseInfo.length || !this.isValid) return;
    if (this._waveCount === 1) this.wavePlaced();
    else this.scheduleOnce(this.wavePlaced, ENTRY.rest);
  }

  override update(dt: number): void {
    super.update(dt);
    for (const { unit, node } of this.bars) node.opacity = unit.isDie ? PALE : unit.node.opacity;
    const next = this._addOtherObjList.shift();
    if (!next) return;
    // whatever is wrong with one of them, the battle must not wait for ever
    try {
      this.place(...next);
    } finally {
      this.count();
    }
  }

  private place(unit: entity_newPlayer, parInfo: BeginEntry): void {
    const { node } = unit;
    const { side, pos } = parInfo;
    const beginPos = this._getObjPos(parInfo);
    (side === Side.own ? this._myHeroArr : this._enemyArr).push(unit);
    Object.assign(unit, { side, pos, parInfo, beginPos, exchange: this._exchange, showSide: true, _mapCp: this });
    unit.setPosition(beginPos);
    unit.setNodeScale(FIGURE_PERCENT * this.nearness * Math.sqrt(stretch(WIDEST)));
    this.ndAddPar.addChild(node);
    this.joinRanks(unit);
    this.fixBars(unit);
    if (this._waveCount === 1) return;
    const { distance, seconds } = ENTRY;
    unit.setPosition({ x: beginPos.x + distance, y: beginPos.y + distance });
    node.runAction(moveBy(seconds, -distance, -distance));
  }

  /** Whichever places are taken, the sides face each other in the middle, the smaller one spread along the larger. */
  private joinRanks(unit: entity_newPlayer): void {
    const { side, pos, beginPos, _exchangeSide } = unit;
    const friends = this._parBaseInfo.filter(each => each.side === side);
    const rank = friends.filter(each => each.pos < pos).length;
    const space = this.rows / friends.length;
    const row = MIDDLE_ROW + (rank - (friends.length - 1) / 2) * space * this.nearness * stretch(WIDEST);
    const stepsOut = friends.length > 1 && space < 2 && (rank + _exchangeSide) % 2 === 0;
    unit.standBeside(stepsOut ? STEP_OUT : 0, this._getObjPos({ side, pos: row }).y - beginPos.y);
  }

  /** As many as there are fighters on the larger side, in any wave. */
  private get rows(): number {
    const { beginInfo = [], robotInfo = [] } = this._battleInfo;
    const sides = [Side.own, Side.enemy].map(side => beginInfo.filter(each => each.side === side));
    return Math.max(1, ...[...sides, ...robotInfo.map(({ info = [] }) => info)].map(({ length }) => length));
  }

  /** Few fighters are larger, and further from each other. */
  private get nearness(): number {
    return 1 + GROWTH.each * Math.min(GROWTH.rows, MOST_ROWS - this.rows);
  }

  private fixBars(unit: entity_newPlayer): void {
    const node = new Node('bars');
    node.opacity = unit.node.opacity;
    node.setPosition(COLUMNS[unit._exchangeSide], unit.spot.y);
    for (const part of [unit.ndSideInfo, unit.ndBlood]) node.addChild(part);
    this.ndBars.addChild(node);
    this.bars.push({ unit, node });
  }

  _getObjPos({ side, pos }: SidePos): Point {
    const hasBoss = setting(SETTING.bossBattles, []).includes(String(this._battleType));
    const [step, first] = hasBoss
      ? [setting(SETTING.bossStep, ''), setting(SETTING.bossFirst, '')]
      : setting(SETTING.battlePlaces, []);
    const column = COLUMNS[this._exchange ? otherSide(side) : side];
    return { x: column, y: (pos - 1) * Number(step) + Number(first) };
  }

  override onDestroy(): void {
    super.onDestroy();
    for (const [unit] of this._addOtherObjList) unit.node.destroy();
  }
}
