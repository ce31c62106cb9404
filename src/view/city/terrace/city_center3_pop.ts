/*
 * Shows a finished painting with the reward that remains after its guides took their part, and
 * asks the server to hand it over. `initData` works out the share and writes one log line per
 * guide. Collecting merely sends the request; the pop-up closes when `MsgUpdateTongRsp` arrives.
 */
import type { TongQueTan } from '../../../../content/made/messages';
import { WHOLE } from '../../../../content/rules/attributes';
import { partOf, shareOfGuide } from '../../../../content/rules/guidance';
import { playerText } from '../../../../content/schema/player_text';
import { type Label, type RichText, register } from '../../../engine';
import { objToArr } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { painting_stand } from './painting_stand';

const TEXT = { nobody: 1001352, guide: 1001353 };

/** The player's painting is done: what its guides have left of the reward. */
export class city_center3_pop extends view_base {
  stand!: painting_stand;
  txtName!: Label;
  ndReward!: item_row;
  txtLog!: RichText;

  override initData({ item }: { item: TongQueTan.Painting }): void {
    const { id, robList = [] } = item;
    const { name, quality, reward } = Config('tongque')?.[id] ?? {};
    const rates = objToArr(Config('tongrate'));
    // Starts at `WHOLE` and takes off the part of one guide after another, by the time he spent.
    // Without guides the list is empty and the share stays `WHOLE`.
    const share = robList.reduce((left, { time }) => left - shareOfGuide(time, rates), WHOLE);
    this.stand.setKind(id);
    setTxtItemColor(this.txtName, { name, quality });
    this.ndReward.setItems(partOf(getItemDataAtStr(reward, false), share));
    const lines = robList.map(guide => i18n(TEXT.guide, playerText(guide.name)));
    // An empty list of guides gets a text of its own instead of an empty log.
    this.txtLog.string = lines.length ? lines.join('\n') : i18n(TEXT.nobody);
  }

  override initWidget(): void {
    // Closing waits for the message, because the terrace opens this pop-up as long as the finished
    // painting is in its data.
    this.addStateLister(() => this.close(), 'MsgUpdateTongRsp');
  }

  /** The terrace would show it again at once. */
  override touchMask(): void {
    this.didClickReward();
  }

  didClickReward(): void {
    kivra.Net.request(Proto_MAP.TongQueTan.MsgGeTongRewardReq);
  }
}

register(city_center3_pop);
