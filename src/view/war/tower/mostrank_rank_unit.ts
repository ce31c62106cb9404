/*
 * Shows one floor of a tower and starts the battle for it. `initData` keeps the entry, and both
 * the look and the tap go by it, so a row has to be given its entry before it is tapped. Progress
 * reaches the row only through a new entry.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { isEndAct } from '../../../helpers/ways/gates';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { Chance, gainsOf, ruleOf, showChance } from './towers';

interface Floor {
  roleData: Activity.Floor | undefined;
  /** The highest floor that the player has cleared. */
  nowFloor: number;
  /** The job of its tower. */
  type: number;
  /** From 0. */
  floor: number;
}

const TEXT = { floor: 1002871, first: 1002883, nobody: 1002909, unnamed: 1001647, locked: 1002880 };
const [LIT, DIM] = ['#ffffff', '#a3a8b8'];

/** A floor of a tower, with who was the first there. */
export class mostrank_rank_unit extends BaseComponent {
  spStorey!: Sprite;
  lbFloor!: Label;
  lbName!: Label;
  lbNote!: Label;
  readonly buttons: Node[] = [];
  private entry!: Floor;

  /**
   * The entry is stored first because `isLocked` reads it.
   */
  initData(_index: number, entry: Floor): void {
    this.entry = entry;
    const { roleData, nowFloor, floor } = entry;
    this.lbFloor.string = i18n(TEXT.floor, floor + 1);
    this.lbName.string = roleData?.name ?? i18n(TEXT.unnamed);
    this.lbNote.string = i18n(roleData ? TEXT.first : TEXT.nobody);
    this.spStorey.node.color = this.isLocked ? DIM : LIT;
    // With 7 floors cleared, `floor` 6 is done, 7 is next and 8 is locked.
    showChance(this.buttons, this.isLocked ? Chance.Locked : nowFloor > floor ? Chance.Done : Chance.Next);
  }

  private get isLocked(): boolean {
    return this.entry.nowFloor < this.entry.floor;
  }

  didClickBattle(): void {
    const { type: job, floor, nowFloor } = this.entry;
    // The server and the reward table count floors from 1, the entry from 0.
    const layer = floor + 1;
    if (isEndAct(ACTIVITY.tower)) return;
    if (this.isLocked) tell(TEXT.locked);
    else if (!kivra.DataMgr.getDataInst('Card').isAllCardTypeTrue(job)) kivra.ViewMgr.showTips(ruleOf(job));
    else if (!isBattleOpen()) {
      // A floor already cleared can be fought again, but then no gains are handed over. With 7
      // cleared, layer 8 has gains and layer 7 has null.
      const gains = nowFloor < layer ? gainsOf(job, layer) : null;
      askForBattle({ gains }, Proto_MAP.Activity.MsgPassLvBattleReq, { job, layer });
    }
  }
}

register(mostrank_rank_unit);
