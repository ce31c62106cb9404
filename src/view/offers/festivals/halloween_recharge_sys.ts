/*
 * Dresses the notice page of a festival with pictures, texts and a countdown to the end of the
 * notice. initData keeps the look in a field and initWidget reads it once to pick each picture and
 * the colour of the labels, so a look that is set later changes nothing on the screen.
 */
import { ACTIVITY } from '../../../../content/names';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { countdown } from '../../../kit/controls/countdown';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';

const LINES = 1002608;
/** By night they are golden. */
const GOLDEN = { look: 1, color: '#ffd56a' };

/** Tells that payments are rewarded on each day of a festival. */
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
    // One text holds all lines, parted by '|'. With 'a|b' the third label becomes empty; parts
    // beyond the last label are dropped.
    const texts = i18n(LINES).split('|');
    this.lbLines.forEach((line, place) => {
      line.string = texts[place] ?? '';
      line.node.color = look === GOLDEN.look ? GOLDEN.color : '#ffffff';
    });
    this.time.countTo(kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(ACTIVITY.festivalNotice));
  }
}

register(halloween_recharge_sys);
