/*
 * Shows how a craft ended. A paper row found for the result means success, and none means failure;
 * the picture, the title and the word on the button all follow from that one test.
 */
import { countText } from '../../../../content/rules/terms';
import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { item_cell } from '../../../kit/things/item_cell';
import { paperRow, productOf, workshopOf } from './workshops';

const TEXT = { collect: 1001569, confirm: 1001570, tries: 1002180 };

/** What has come of it. */
export class craft_result extends Component {
  ndMade!: Node;
  cell!: item_cell;
  txtSuccGet!: Label;
  ndProduct!: Node;
  /** Shows in its place when nothing was made. */
  ndLost!: Node;
  spLost!: Sprite;
  txtItemGet!: Label;
  txtItemCount!: Label;
  txtBotFail!: Label;
  txtGetBtnName!: Label;

  /**
   * The first entry of the result is passed over. A missing number of pieces counts as 1.
   */
  show(buildId: number, [, paperId, made = 1, tries]: number[]): void {
    const { text, work } = workshopOf(buildId);
    const paper = paperRow(buildId, paperId);
    this.ndMade.active = this.ndProduct.active = !!paper;
    this.ndLost.active = !paper;
    this.spLost.spriteFrame = frameByName(work);
    this.txtSuccGet.string = i18n(paper ? text.made : text.failed);
    this.txtGetBtnName.string = i18n(paper ? TEXT.collect : TEXT.confirm);
    // Of 5 tries with 3 made, the text gets 3 and 2. Without tries, or after a failure, it is
    // cleared.
    this.txtBotFail.string = paper && tries ? i18n(TEXT.tries, made, tries - made) : '';
    if (!paper) return;
    const { id, count } = productOf(paper);
    this.cell.setItem({ id });
    setTxtItemColor(this.txtItemGet, { id });
    // The label is read back after setTxtItemColor, so the brackets must come after that call.
    this.txtItemGet.string = `【${this.txtItemGet.string}】`;
    // A paper that gives 2 items, made 3 times, shows 6.
    this.txtItemCount.string = countText(count * made);
  }
}

register(craft_result);
