import { ACTIVITY } from '../../../../content/names';
import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { openItemView } from '../../../helpers/things/items';
import { isEndAct } from '../../../helpers/ways/gates';
import { PALE, REWARD_FRAMES } from '../../../kit/offers/reward_row';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

const DAY = 1001375;

interface Day {
  reward: CellItem;
  state: number;
  dayNum: number;
}

/** A day of the seven, with what it brings. */
export class active_sevenday_unit extends BaseComponent {
  spFrame!: Sprite;
  lbDay!: Label;
  cell!: item_cell;
  lbName!: Label;
  lbCount!: Label;
  ndGet!: Node;
  ndGot!: Node;
  private day: Day | undefined;

  initData(_index: number, day: Day): void {
    this.day = day;
    const { reward, state, dayNum } = day;
    this.spFrame.spriteFrame = frameByName(REWARD_FRAMES[state]);
    this.lbDay.string = i18n(DAY, dayNum);
    this.cell.setItem({ id: reward.id });
    setTxtItemColor(this.lbName, { id: reward.id });
    this.lbCount.string = countText(formatNumToBig(Number(reward.count)));
    this.ndGet.active = state === READY;
    this.ndGot.active = state === TAKEN;
    for (const { node } of [this.cell, this.lbName]) node.opacity = state === TAKEN ? PALE : OPAQUE;
  }

  didClick(): void {
    if (!this.day) return;
    const { state, reward, dayNum } = this.day;
    if (state === WAITING) openItemView(reward.id);
    if (state !== READY || isEndAct(ACTIVITY.sevenSigns)) return;
    kivra.Net.request(Proto_MAP.Activity.MsgSevenSignRwdReq, { pos: dayNum });
  }
}

register(active_sevenday_unit);
