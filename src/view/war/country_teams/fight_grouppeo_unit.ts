import type { CountryFight } from '../../../../content/made/messages';
import { WHOLE } from '../../../../content/rules/attributes';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import type { progress_bar } from '../../../kit/progress_bar';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';
import { nameHero } from './name_hero';

const LINEUP = 1;
const PERCENT = 100;
const SET_ELSEWHERE = 2200014;

interface Entry {
  heroInfo: CountryFight.TeamHero;
  /** Of the team. */
  uid: number;
  isChosen: boolean;
  /** Somebody is wanted here. */
  clickBack(): void;
  clickHero(): void;
}

/** A hero of a team in the country war, or a place for one. */
export class fight_grouppeo_unit extends BaseComponent {
  cell!: item_cell;
  txtName!: Label;
  hp!: progress_bar;
  ndHero!: Node;
  ndLight!: Node;
  private entry!: Entry;

  initData(_slot: number, entry: Entry): void {
    this.entry = entry;
    const { cardId, uid, hp } = entry.heroInfo;
    const isThere = this.isKnown(cardId, uid);
    if (cardId && !isThere) console.log('没这个武将 uid cardId', uid, cardId);
    this.ndHero.active = isThere;
    this.ndLight.active = entry.isChosen;
    // an empty cell asks for somebody
    this.cell.node.active = isThere || entry.uid !== LINEUP;
    this.cell.setItem(isThere ? { id: cardId } : undefined);
    if (!isThere) return;
    nameHero(this.txtName, cardId);
    this.hp.setProgress(hp / WHOLE, `${Math.ceil(hp / PERCENT)}%`);
  }

  private isKnown(cardId: number, uid: number): boolean {
    return !!cardId && (!!kivra.DataMgr.getDataInst('Card').getBagCardByUid(uid) || !!Config('card')?.[cardId]?.lead);
  }

  /** The first team is the line-up: nothing is changed about it here. */
  didClickThis(): void {
    if (this.entry.uid === LINEUP) tell(SET_ELSEWHERE);
    else if (this.ndHero.active) this.entry.clickHero();
    else this.entry.clickBack();
  }
}

register(fight_grouppeo_unit);
