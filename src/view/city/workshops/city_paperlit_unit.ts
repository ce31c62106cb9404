/*
 * Draws one paper as the item it makes and answers a click on it. setPaper sets every visible mark
 * each time, so a tile can be given another paper without traces of the last one. A click on a
 * learned paper closes the list and passes the paper to the workshop's page. One that is not
 * learned is used from the bag if it lies there, and otherwise the player is told that it is not
 * learned.
 */
import type { PaperRow } from '../../../../content/tables/city/city.rows';
import { Component, frameByName, type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import type { item_cell } from '../../../kit/things/item_cell';
import { refusalOf } from '../../../mgrs/data/bag/use_rules';
import { Config } from '../../../tables/config';
import { productOf } from './workshops';

const NOT_LEARNED = 1001145;
const [FAINT, FULL] = [150, 255];

export interface Paper {
  paperCfg: PaperRow;
  /** It has been learned. */
  havePaper: boolean;
  /** There are materials for one piece. */
  isHave: boolean;
}

/** A paper by what is made by it. */
export class city_paperlit_unit extends Component {
  spBg!: Sprite;
  cell!: item_cell;
  ndNoGet!: Node;
  /** Lies in the bag, and can be learned. */
  ndBought!: Node;
  /**
   * Kept by setPaper for the click, which does nothing before a paper is set.
   */
  private paper: Paper | undefined;

  override onLoad(): void {
    this.node.on('click', () => this.didClickChoose(), this);
  }

  setPaper(paper: Paper): void {
    const { paperCfg, havePaper, isHave } = paper;
    const { cell } = this;
    this.paper = paper;
    // Lit only for a learned paper with materials for one piece. A learned paper without them
    // keeps full colour on the plain ground.
    this.spBg.spriteFrame = frameByName(havePaper && isHave ? 'row-on' : 'row');
    this.ndNoGet.active = !havePaper;
    // The mark needs all three: not learned yet, at least one in the bag, and no refusal from the
    // use rules for its item.
    this.ndBought.active = !havePaper && this.isBought(paperCfg) && !refusalOf(Config('item')?.[paperCfg.id] ?? {});
    cell.setItem({ id: productOf(paperCfg).id });
    cell.node.opacity = havePaper ? FULL : FAINT;
    // grey
    cell.spFrame.state = cell.spIcon.state = havePaper ? 0 : 1;
  }

  /** Papers have the numbers of their items. */
  private isBought({ id }: PaperRow): boolean {
    return kivra.DataMgr.getDataInst('Bag').getItemCount(id) > 0;
  }

  private didClickChoose(): void {
    const { paper } = this;
    if (!paper) return;
    if (!paper.havePaper) {
      if (this.isBought(paper.paperCfg)) kivra.DataMgr.getDataInst('Bag').useBagItemById(paper.paperCfg.id);
      else tell(NOT_LEARNED);
      return;
    }
    kivra.ViewMgr.closeUI('city_paper_sys');
    // Nothing is shown if the workshop's page is not found.
    kivra.ViewMgr.getUIJsByName('city_stove_sys')?.showSelectInfo(paper.paperCfg);
  }
}

register(city_paperlit_unit);
