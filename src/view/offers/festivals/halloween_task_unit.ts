/*
 * Shows one task of a festival and passes a tap on the claim button to the callback that came with
 * the task. The status decides the right side: waiting shows a text, ready the button, taken the
 * stamp. The unit asks the server for nothing itself; halloween_task_sys does so in getBack.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, type RichText, register, type Sprite } from '../../../engine';
import { TAKEN, WAITING } from '../../../global/rewards';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { DONE_WITH, FADED } from './festival_row';

export interface FestivalTask {
  topStr: string;
  midStr: string;
  /** Told as long as there is nothing to claim. */
  txtBtn: string;
  reward: readonly CellItem[];
  status: number;
  canGet: boolean;
  /** The look of the festival. */
  showType: number;
  getBack(): void;
}

/** A task of a festival. */
export class halloween_task_unit extends BaseComponent {
  spFrame!: Sprite;
  /** What turns pale once it is done with. */
  ndTexts!: Node;
  lbName!: Label;
  rtTask!: RichText;
  items!: item_row;
  ndClaim!: Node;
  lbState!: Label;
  ndGot!: Node;
  private task!: FestivalTask;

  initData(_index: number, task: FestivalTask): void {
    const { topStr, midStr, txtBtn, reward, status, canGet, showType } = task;
    const isOver = status === TAKEN;
    this.task = task;
    this.spFrame.spriteFrame = frameByName(`festival-row-${showType}`);
    // Both outcomes are set here and below, so a row that is given another task keeps nothing pale
    // from the one before.
    this.spFrame.node.color = isOver ? DONE_WITH : '#ffffff';
    this.ndTexts.opacity = isOver ? FADED : OPAQUE;
    this.lbName.string = topStr;
    this.rtTask.string = midStr;
    this.items.setItems(reward);
    this.ndClaim.active = canGet;
    // Emptied for other states, since the label shares its place with the button and the stamp.
    this.lbState.string = status === WAITING ? txtBtn : '';
    this.ndGot.active = isOver;
  }

  didClickClaim(): void {
    this.task.getBack();
  }
}

register(halloween_task_unit);
