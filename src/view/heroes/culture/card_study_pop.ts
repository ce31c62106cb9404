import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setQualityColor } from '../../../helpers/texts/colors';
import { heroName } from '../../../helpers/things/heroes';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import type { price_tag } from '../../../kit/things/price_tag';
import { view_base } from '../../view_base';
import type { HeroRecord } from '../detail/hero_record';
import { lessonOf, qualityOf, tracks } from './tracks';

const TIP = 1001307;

/** Begins a hero's studies anew, and tells what comes back. */
export class card_study_pop extends view_base {
  lbName!: Label;
  lbTip!: Label;
  rewards!: item_row;
  price!: price_tag;
  private hero!: HeroRecord;

  override initData({ item }: { item: HeroRecord }): void {
    this.hero = item;
    this.lbTip.string = i18n(TIP);
    const lesson = lessonOf(item);
    setQualityColor(this.lbName, qualityOf(item));
    this.lbName.string = `【${heroName(item)} ${tracks.Study.text(item.study ?? 0)}】`;
    this.rewards.setItems(getItemDataAtStr(lesson?.resetrwd));
    const [cost] = this.costs;
    if (cost) this.price.setPrice(cost);
  }

  private get costs() {
    return getItemDataAtStr(lessonOf(this.hero)?.resetcost, false);
  }

  didClickUninstall(): void {
    if (!canAfford(this.costs)) return;
    kivra.Net.request(Proto_MAP.Card.MsgResetCardStudyReq, { uid: this.hero.uid });
    this.close();
  }
}

register(card_study_pop);
