import { ACTIVITY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { isEndAct } from '../../../helpers/ways/gates';
import { drawEach } from '../../../kit/copies';
import { PALE, REWARD_FRAMES } from '../../../kit/offers/reward_row';
import type { CellItem } from '../../../kit/things/item_cell';
import { prize_option } from './prize_option';

interface Lap {
  /** Its place, from 1. */
  key: number;
  /** So many laps. */
  cond: number;
  status: number;
  options: readonly CellItem[];
}

const TITLE = 1002743;

/** What a number of laps brings. */
export class monthmid_rollcircle_unit extends BaseComponent {
  spFrame!: Sprite;
  lbTitle!: Label;
  ndOption!: Node;
  btnClaim!: Node;
  ndTaken!: Node;
  ndUnmet!: Node;
  private lap!: Lap;

  override onLoad(): void {
    super.onLoad();
    this.addStateLister(() => this.showOptions(), 'MsgFujiaWordInfoRsp');
  }

  initData(_index: number, lap: Lap): void {
    this.lap = lap;
    const { cond, status } = lap;
    this.spFrame.spriteFrame = frameByName(REWARD_FRAMES[status]);
    this.lbTitle.string = i18n(TITLE, cond);
    this.btnClaim.active = status === READY;
    this.ndTaken.active = status === TAKEN;
    this.ndUnmet.active = status === WAITING;
    this.showOptions();
  }

  private showOptions(): void {
    const { cond, status, options } = this.lap;
    const { key } = dataOf(kivra.NewStore.getData('Fujia').totalCircle, 'cond', cond) ?? {};
    drawEach(this.ndOption, prize_option, options, (option, item, place) => {
      option.setOption(item, place + 1 === key, () => this.choose(place + 1, place + 1 === key));
      option.node.opacity = status === TAKEN ? PALE : OPAQUE;
    });
  }

  private choose(pos: number, isChosen: boolean): void {
    const { key, status } = this.lap;
    if (isChosen || status === TAKEN || isEndAct(ACTIVITY.boardGame)) return;
    kivra.Net.request(Proto_MAP.Activity.MsgGetInitFujiaWordReq, { key, pos });
  }

  didClickGet(): void {
    if (isEndAct(ACTIVITY.boardGame)) return;
    kivra.Net.request(Proto_MAP.Activity.MsgGetFujiaWordRwdReq, { key: this.lap.key });
  }
}

register(monthmid_rollcircle_unit);
