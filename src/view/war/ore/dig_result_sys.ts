/*
 * Shows the outcome of one finished ore, handed over as digInfo: who dug it, who robbed it and
 * what remains. The reward is requested when the view is destroyed, whichever way it was closed.
 */
import type { DigOre } from '../../../../content/made/messages';
import { playerText } from '../../../../content/schema/player_text';
import { frameByName, type Label, type RichText, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { minerOf } from './ores';

const TEXT = { robbed: 1001254, safe: 1001253 };

/** Tells what is left of an ore that has been dug out. Whoever closes it has claimed that. */
export class dig_result_sys extends view_base {
  spMiner!: Sprite;
  spHeap!: Sprite;
  txtName!: Label;
  rewards!: item_row;
  rtLog!: RichText;

  override initData({ digInfo }: { digInfo: DigOre.Ore }): void {
    const { id, robList = [] } = digInfo;
    const ore = Config('digore')?.[id] ?? {};
    this.autoSetSprite(this.spMiner, minerOf(digInfo));
    this.spHeap.spriteFrame = frameByName(`ore-heap-${id}`);
    setTxtItemColor(this.txtName, { name: ore.name ?? '', quality: ore.quality });
    // The number of robberies picks the reward column: none gives reward0, two give reward2. The
    // columns end at three robberies.
    const left = [ore.reward0, ore.reward1, ore.reward2, ore.reward3][robList.length];
    this.rewards.setItems(getItemDataAtStr(left));
    const lines = robList.map(({ name }) => i18n(TEXT.robbed, playerText(name)));
    // One line per robber, or the text for an undisturbed dig when the list is empty.
    this.rtLog.string = lines.length ? lines.join('<br/>') : i18n(TEXT.safe);
  }

  override onDestroy(): void {
    super.onDestroy();
    // While the view manager is resetting, views go away without the player having closed them, so
    // nothing is claimed then.
    if (!kivra.ViewMgr.isResetting) kivra.Net.request(Proto_MAP.DigOre.MsgGetOreRewardReq);
  }
}

register(dig_result_sys);
