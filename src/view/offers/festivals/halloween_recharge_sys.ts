import { ACTIVITY, BUTTON } from '../../../../content/names';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { openFunction } from '../../../helpers/ways/functions';
import { isBtnOpen, isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';

const LINES = 1002608;
/** They take turns. */
const GIFTS = [BUTTON.totalOfDay, BUTTON.firstOfDay];
/** By night they are golden. */
const GOLDEN = { look: 1, color: '#ffd56a' };

/** Tells what payments bring on each day of a festival, and leads there. */
export class halloween_recharge_sys extends view_base {
  spPlace!: Sprite;
  spCloth!: Sprite;
  spSigns!: Sprite[];
  lbLines!: Label[];
  time!: countdown;
  private look = 1;

  override initData({ showType = 1 }: Partial<ActivityPageData> = {}): void {
    this.look = showType;
  }

  override initWidget(): void {
    const { look } = this;
    this.autoSetSprite(this.spPlace, `art/actbg/rechange_bg_${look}`);
    this.spCloth.spriteFrame = frameByName(`festival-cloth-${look}`);
    for (const sign of this.spSigns) sign.spriteFrame = frameByName(`festival-sign-${look}`);
    const texts = i18n(LINES).split('|');
    this.lbLines.forEach((line, place) => {
      line.string = texts[place] ?? '';
      line.node.color = look === GOLDEN.look ? GOLDEN.color : '#ffffff';
    });
    this.time.countTo(kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(ACTIVITY.festivalNotice));
  }

  didClickGo(): void {
    if (!isEndAct(ACTIVITY.festivalNotice)) openFunction(GIFTS.find(id => isBtnOpen(id)) ?? GIFTS[0]);
  }
}

register(halloween_recharge_sys);
