import type { Common } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { Component, register } from '../../../engine';
import type { common_card_unit } from '../../common/units/common_card_unit';

type Member = Common.Member;

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** The team side by side. One hero is picked, or nobody yet. */
export class hero_strip extends Component {
  svHeroes!: ScrollView<common_card_unit>;
  /** Told of each hero who is picked, and again when the team is drawn anew. */
  picked: ((hero: Member) => void) | undefined;
  private card: common_card_unit | undefined;

  /** Picks who stands at a position. `calls` tells who has something to do. */
  show(position?: number, calls?: (hero: Member) => boolean): void {
    const team = (heroes().getGroupData().list ?? []).sort((one, other) => one.pos - other.pos);
    const rows = team.map(hero => ({
      ...hero,
      calls,
      showShine: !!calls,
      select: hero.pos === position,
      click: (card: common_card_unit) => this.pick(card, hero),
    }));
    this.svHeroes.showItem(rows, Math.max(0, (position ?? 1) - 1));
  }

  private pick(card: common_card_unit, hero: Member): void {
    if (this.card?.isValid) this.card.setLight(false);
    this.card = card;
    card.setLight(true);
    this.picked?.(hero);
  }
}

register(hero_strip);
