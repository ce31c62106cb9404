import type { Common } from '../../../../content/made/messages';
import { VIEW } from '../../../../content/names';
import { countText } from '../../../../content/rules/terms';
import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { setAlertName } from '../../../helpers/texts/markup';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { look, SHORT } from '../../../kit/text';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import type { HeroRecord } from '../detail/hero_record';
import { canBeEaten, candidatesFor, type Hungry, standInFor } from './fodder';
import { isFull, tracks } from './tracks';

/** What a request says about it. */
interface Offer {
  consumeUid?: number;
  superConsume?: Common.Reward;
}

const TEXTS = {
  Rank: { needed: 1001006, missing: 1001008, nobody: 1001082, sure: 1001179 },
  Star: { needed: 1001007, missing: 1001009, nobody: 1001083, sure: 1001180 },
};
const TAKES = 1001709;

/** The hero, or the item in his place, that the next step takes besides its price. */
export class fodder_board extends Component {
  lbFodder!: Label;
  lbNeeded!: Label;
  ndChange!: Node;
  private texts = TEXTS.Rank;
  private standIn: Common.Reward | undefined;
  private candidates: Hero[] = [];
  private chosen: Hero | undefined;

  override onLoad(): void {
    this.ndChange.on('click', () => this.pick(), this);
  }

  /** Without a track nobody is ever needed. */
  show(track: Hungry | undefined, hero: HeroRecord): void {
    this.node.active = !!track && !isFull(track, hero) && !!tracks[track].next(hero)?.eats;
    if (!track || !this.node.active) return;
    this.texts = TEXTS[track];
    this.standIn = standInFor(track, hero);
    this.candidates = candidatesFor(track, hero);
    this.choose(this.candidates.find(canBeEaten));
  }

  private choose(hero: Hero | undefined): void {
    const { standIn, texts, lbFodder, lbNeeded } = this;
    this.chosen = hero;
    this.ndChange.active = !standIn;
    lbNeeded.string = standIn ? '' : i18n(texts.needed);
    lbNeeded.node.color = hero ? look.note.color : SHORT;
    const taken = standIn ?? hero;
    if (taken) {
      setTxtItemColor(lbFodder, { id: taken.id });
      lbFodder.string = `${i18n(TAKES)}${lbFodder.string}${countText(1)}`;
    } else {
      lbFodder.string = i18n(texts.missing);
      lbFodder.node.color = SHORT;
    }
  }

  private pick(): void {
    const itemList = this.candidates.map(hero =>
      canBeEaten(hero) ? { ...hero, showType: 'wear7' as const, click: () => this.choose(hero) } : hero,
    );
    if (itemList.length) openDesignatedUI(VIEW.heroChoice, { itemList });
    else tell(this.texts.nobody);
  }

  /** Goes on with what is to be given, once the player is sure whom it takes. */
  give(goOn: (offer: Offer) => void): void {
    const { standIn, chosen, texts } = this;
    if (!this.node.active) goOn({});
    else if (standIn) goOn({ superConsume: standIn });
    else if (!chosen) tell(texts.nobody);
    else {
      const describe = i18n(texts.sure, setAlertName(chosen.id));
      kivra.ViewMgr.showAlert({ describe, sureCallback: () => goOn({ consumeUid: chosen.uid }) });
    }
  }
}

register(fodder_board);
