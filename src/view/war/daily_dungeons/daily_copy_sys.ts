/*
 * Joins what the server tells of each daily dungeon with the table row for its level and shows the
 * result as cards. The two texts are set once, while the cards are built anew from the `DailyCopy`
 * store after each of the replies followed.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { rowWith } from '../../../tables/row_with';
import { view_base } from '../../view_base';
import type { daily_copy_unit } from './daily_copy_unit';

const DUNGEONS = [1, 2, 3, 4, 5, 6];
const TEXT = { motto: 1001237, tries: 1001238 };

/** Six dungeons with a few tries a day each. */
export class daily_copy_sys extends view_base {
  txtTop!: Label;
  txtBot!: Label;
  svDungeons!: ScrollView<daily_copy_unit>;

  override initWidget(): void {
    this.txtTop.string = i18n(TEXT.motto);
    this.txtBot.string = i18n(TEXT.tries);
    this.showDungeons();
    this.followState(() => this.showDungeons(), 'MsgEndDailyPassRsp', 'MsgDailyPassBuyCountRsp', 'MsgDailyPassRsp');
  }

  private showDungeons(): void {
    const { list } = kivra.NewStore.getData('DailyCopy');
    const dungeons = DUNGEONS.map(type => {
      const dailyData = dataOf(list, 'type', type);
      // A dungeon the server has not told of counts as level 1, so that its card can still find a
      // row and name the stage that opens it.
      const lv = dailyData?.lv ?? 1;
      return { type, lv, dailyData, dailyCfg: rowWith('dailypass', { type, lv }) };
    });
    this.svDungeons.showItem(dungeons);
  }
}

register(daily_copy_sys);
