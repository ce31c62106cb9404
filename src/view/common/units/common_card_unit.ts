import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register } from '../../../engine';
import { heroName } from '../../../helpers/things/heroes';
import type { hero_card } from '../../../kit/heroes/hero_card';
import { chooseHero } from './choose_hero';

/** A place of the team, with the hero who stands there. */
interface SlotData {
  id?: number;
  pos: number;
  star?: number;
  awaken?: number;
  rank?: number;
  level?: number;
  /** The name of another player's own hero. */
  otherName?: string;
  /** Chosen at once. */
  select?: boolean;
  click?(slot: common_card_unit): void;
  /** Whether it shines when there is something to do. */
  showShine?: boolean;
  /** Tells what there is to do for the hero, where that is more than rank and stars. */
  calls?(hero: Common.Member): boolean;
}

const NOBODY = 1001086;
/** What the tutorial calls a place without a hero. */
const EMPTY = 'empty';

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** A place of the team: a hero, or a button that puts one there. */
export class common_card_unit extends BaseComponent {
  card!: hero_card;
  ndShine!: Node;
  data!: SlotData;

  initData(_index: number, data: SlotData): void {
    this.setData(data);
  }

  setData(data: SlotData): void {
    this.data = data;
    this.node._nickName = data.id ? data.pos : EMPTY;
    const { id, pos, otherName, select, showShine } = data;
    this.card.setHero(id ? { rank: 0, ...data, id, name: otherName ?? heroName({ id, pos }) } : undefined);
    this.setLight(false);
    this.ndShine.active = !!showShine && this.isCalling();
    if (id && select) this.didClickItem();
  }

  /** The hero can be raised, or somebody could take the empty place. */
  private isCalling(): boolean {
    const { id, pos, calls = heroes().setCultureRedPoint } = this.data;
    const member = id ? heroes().getcardByPos(pos) : null;
    return id ? !!member && calls(member) : heroes().getNoUpCard().length > 0;
  }

  setLight(on: boolean): void {
    this.card.setChosen(on);
  }

  didClickCard(): void {
    if (this.data.id) this.didClickItem();
    else this.didClickAdd();
  }

  didClickItem(): void {
    this.data.click?.(this);
  }

  didClickAdd(): void {
    chooseHero(this.data.pos, { showType: 'level', nobody: NOBODY });
  }
}

register(common_card_unit);
