import { ACTIVITY } from '../../../../content/names';
import { online } from '../../../../content/rules/activities/online';
import { BaseComponent } from '../../../core/component/base_component';
import { fadeIn, fadeOut, forever, type Label, type Node, register, sequence } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setQualityColor } from '../../../helpers/texts/colors';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { thingText } from '../../../helpers/things/rewards';
import { getStringBySecond } from '../../../helpers/time';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';

const TEXT = { ready: 1001017, tooEarly: 1001085 };

/** The next of the boxes that open one after the other while the player is online, each once. */
export class online_box extends BaseComponent {
  txtItemName!: Label;
  txtLeftTime!: Label;
  /** Shines when the box can be opened. */
  ndPoint!: Node;
  /** Hidden while there is no box. */
  ndBox!: Node;
  ndButton!: Node;

  private pos = 0;
  private isReady = false;
  private left = 0;

  override onLoad(): void {
    const redraw = () => this.showBox();
    this.followState(redraw, 'MsgOnceOnLineInfoRsp', 'MsgOnceOnLineRwdRsp', 'UpdateActData');
    this.ndButton.on('click', () => this.didClickGetReward(), this);
    this.ndPoint.runAction(forever(sequence(fadeOut(0.25), fadeIn(0.25))));
    this.showBox();
    this.ask();
    this.schedule(passed => this.countDown(passed), 1);
  }

  private ask(): void {
    kivra.Net.request(Proto_MAP.Activity.MsgOnceOnLineInfoReq);
  }

  private showBox(): void {
    const { awdStatus = [], time = 0 } = kivra.NewStore.getData('OnceLineInfo');
    const next = awdStatus.find(({ status }) => status !== TAKEN);
    const box = next && rulesOf(ACTIVITY.onlineBoxes, online.reward).find(({ key }) => key === next.pos);
    this.ndBox.active = !!box;
    if (!box) return;
    this.pos = next.pos;
    this.isReady = next.status === READY;
    this.ndPoint.active = this.isReady;
    this.left = this.isReady ? 0 : Math.max(0, box.seconds - time + 1);
    this.txtLeftTime.string = this.isReady ? i18n(TEXT.ready) : getStringBySecond(this.left) || '';
    const [reward] = box.reward ?? [];
    const item = reward && Config('item')?.[reward.id];
    // in the unit of the purse above
    this.txtItemName.string = item ? thingText({ id: reward.id, count: formatNumToBig(reward.count, 1) }) : '';
    setQualityColor(this.txtItemName, item?.quality);
  }

  private countDown(passed: number): void {
    if (!this.left) return;
    this.left = Math.max(0, this.left - passed);
    if (this.left) this.txtLeftTime.string = getStringBySecond(this.left) || '';
    else this.ask();
  }

  didClickGetReward(): void {
    if (this.isReady) kivra.Net.request(Proto_MAP.Activity.MsgOnceOnLineRwdReq, { pos: this.pos });
    else tell(TEXT.tooEarly);
  }
}

register(online_box);
