import { COUNTER } from '../../../../content/names';
import { areNeighbours, DRILL_CELLS, FIND, FIRST_CELL, LAST_CELL } from '../../../../content/rules/drill_map';
import type { DrillRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { call, moveTo, type Node, type Prefab, register, sequence } from '../../../engine';
import { getBossInfo } from '../../../helpers/data';
import { boolEnoughCount } from '../../../helpers/things/counts';
import { getRewardItemData, multiplied } from '../../../helpers/things/rewards';
import { drawEach } from '../../../kit/copies';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { askForBattle } from '../../main/battle/launch';
import { type city_exercises2_unit, Sight } from './city_exercises2_unit';
import { drill_pin } from './drill_pin';

const STEP = { x: 131, y: 92 };
/** Seconds from one cell to the next. */
const WALK = 0.5;
const BEATEN = 2;
const MIDDLE_ROW = 4;
/** From the middle of a cell on which two meet. */
const ASIDE = 56;

function placeOf(gridId: number): { x: number; y: number } {
  const { row, x } = DRILL_CELLS[gridId - 1];
  return { x: STEP.x * x, y: STEP.y * (MIDDLE_ROW - row) };
}

/** The map of the drill that is under way, which the hero walks cell by cell. */
export class drill_map extends BaseComponent {
  pfCell!: Prefab<city_exercises2_unit>;
  ndCells!: Node;
  /** Copied for each boss. */
  ndBoss!: Node;
  hero!: drill_pin;
  private cells: city_exercises2_unit[] = [];
  /** Where the hero stands; nowhere yet. */
  private at = 0;
  private known: readonly number[] = [];
  /** A step has been asked for, or is being made. */
  private isBusy = false;

  override onLoad(): void {
    this.cells = DRILL_CELLS.map((_, index) => {
      const node = this.pfCell.instantiate();
      const { x, y } = placeOf(index + 1);
      node.setPosition(x, y);
      this.ndCells.addChild(node);
      return node.getComponent(this.pfCell.script) as city_exercises2_unit;
    });
    const { name, head = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    const { id = head } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    this.hero.setPin({ name, image: Config('card')?.[id]?.model });
    this.hero.tapped = () => this.choose(this.at);
    this.show();
    this.followState(() => this.show(), 'MsgDrillInfoRsp');
    this.addStateLister(() => {
      this.isBusy = false;
    }, 'MsgError');
  }

  private get drill(): number {
    return (kivra.NewStore.getData('DrillInfo').drill ?? 0) + 1;
  }

  private rowOf(gridid: number): DrillRow | undefined {
    return rowWith('drill', { cityid: this.drill, gridid });
  }

  /** Whether he who stands there has been beaten. */
  private isBeaten(gridId: number): boolean {
    return !!kivra.NewStore.getData('DrillInfo').step?.some(step => step.gridId === gridId && step.res === BEATEN);
  }

  /** On a cell that somebody still holds, the hero and he stand side by side. */
  private placeBeside(gridId: number, aside: number): { x: number; y: number } {
    const { x, y } = placeOf(gridId);
    const isHeld = this.rowOf(gridId)?.type === FIND.boss && !this.isBeaten(gridId);
    return { x: x + (isHeld ? aside : 0), y };
  }

  private show(): void {
    const at = kivra.NewStore.getData('DrillInfo').step?.find(({ use }) => use)?.gridId ?? FIRST_CELL;
    // an earlier answer tells nothing of the step that is being made
    if (this.isBusy && at === this.at) return;
    const { x, y } = this.placeBeside(at, -ASIDE);
    const isStep = areNeighbours(this.at, at);
    this.at = at;
    if (!isStep) {
      this.hero.node.setPosition(x, y);
      this.reveal();
      return;
    }
    this.isBusy = true;
    this.hero.node.runAction(
      sequence(
        moveTo(WALK, x, y),
        call(() => this.arrive()),
      ),
    );
  }

  private arrive(): void {
    const isNew = !this.known.includes(this.at);
    this.reveal();
    const row = this.rowOf(this.at);
    if (row?.type === FIND.boss) this.challenge(row);
    else if (row && isNew) this.showFind(row);
  }

  /** Lifts the fog around all cells that the hero has seen. */
  private reveal(): void {
    const { step = [] } = kivra.NewStore.getData('DrillInfo');
    this.isBusy = false;
    this.known = step.map(({ gridId }) => gridId);
    const isNear = (one: number, other: number) => one === other || areNeighbours(one, other);
    const sightOf = (gridId: number) => {
      if (isNear(this.at, gridId)) return Sight.Near;
      return this.known.some(visited => isNear(visited, gridId)) ? Sight.Seen : Sight.Fog;
    };
    const sights = this.cells.map((_, index) => sightOf(index + 1));
    this.cells.forEach((cell, index) => {
      const gridId = index + 1;
      const isVisited = this.known.includes(gridId);
      cell.initData(index, {
        gridId,
        row: this.rowOf(gridId),
        sight: sights[index],
        isVisited,
        choose: () => this.choose(gridId),
      });
    });
    this.showBosses(gridId => gridId === LAST_CELL || sights[gridId - 1] !== Sight.Fog);
  }

  /** The last one is seen from everywhere. */
  private showBosses(isSeen: (gridId: number) => boolean): void {
    const rows = DRILL_CELLS.flatMap((_, index) => this.rowOf(index + 1) ?? []);
    const bosses = rows.filter(({ type, gridid }) => type === FIND.boss && isSeen(gridid));
    drawEach(this.ndBoss, drill_pin, bosses, (pin, { gridid, event = 0 }) => {
      const { x, y } = gridid === this.at ? this.placeBeside(gridid, ASIDE) : placeOf(gridid);
      pin.node.setPosition(x, y);
      pin.tapped = () => this.cells[gridid - 1].didClickBtn();
      pin.setPin(getBossInfo(Config('drillevent')?.[event]?.robotid ?? 0) ?? {}, this.isBeaten(gridid));
    });
  }

  private choose(gridId: number): void {
    if (this.isBusy) return;
    const row = this.rowOf(gridId);
    if (gridId !== this.at) {
      if (!boolEnoughCount(COUNTER.drill, true)) return;
      this.isBusy = true;
      kivra.Net.request(Proto_MAP.Drill.MsgDrillRunReq, { gridId });
    } else if (row?.type === FIND.boss) this.challenge(row);
  }

  private gainsOf({ reward = 0 }: DrillRow) {
    return multiplied(getRewardItemData(reward, false), kivra.NewStore.getData('DrillInfo').multiple);
  }

  private showFind(row: DrillRow): void {
    const itemList = this.gainsOf(row);
    const { name, des: log, figure } = Config('drillevent')?.[row.event ?? 0] ?? {};
    if (row.surprised) kivra.ViewMgr.showUI('city_exercises_pop', null, 0, { list: itemList, log, name, figure });
    else kivra.ViewMgr.showRewardGet(itemList);
  }

  private challenge(row: DrillRow): void {
    const { gridid: gridId, event = 0 } = row;
    if (this.isBeaten(gridId)) return;
    const gains = this.gainsOf(row);
    const { drill } = this;
    kivra.ViewMgr.showUI('city_center4_pop', null, 0, {
      robotid: Config('drillevent')?.[event]?.robotid ?? 0,
      list: gains,
      click(name: string) {
        if (gridId !== LAST_CELL) globalThis.ExerciseGroupId = drill;
        askForBattle({ name, gains }, Proto_MAP.Drill.MsgDrillBattleReq, { gridId });
      },
    });
  }
}

register(drill_map);
