/*
 * Fills one tent of the camp and handles the taps on it. `initData` keeps the entry, and the click
 * handlers work from it. Placing or removing a hero merely sends a request: the tent looks the
 * same until the camp's view hears the answer and hands out new entries.
 */
import { VIEW } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setLevelColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { star_row } from '../../../kit/heroes/star_row';
import type { Hero } from '../../../mgrs/data/card/hero_lists';

/**
 * Sent as `type` in the request.
 */
const [PLACE, REMOVE] = [1, 2];
const TEXT = { opensAt: 1001148, nobody: 1001086 };

/**
 * Describes one state at a time: a hero, open and empty, or locked with the level that opens it.
 */
export interface TentEntry {
  /**
   * Counts from 1, and goes to the server as it is.
   */
  pos: number;
  cardData?: Hero | null;
  /** Empty, and open. */
  isAdd?: boolean;
  /** Level of the camp that opens it. */
  lockLv?: number;
}

/** A tent with a hero, for one, or still to be put up. */
export class city_camp_unit extends BaseComponent {
  ndItem!: Node;
  txtName!: Label;
  txtTitle!: Label;
  stars!: star_row;
  ndAdd!: Node;
  ndLock!: Node;
  txtLockLv!: Label;
  private tent!: TentEntry;

  initData(index: number, tent: TentEntry): void {
    const { cardData, isAdd, lockLv } = tent;
    this.tent = tent;
    // the tutorial finds a tent by its number
    this.node._nickName = index + 1;
    // All three are set each time, so nothing of an earlier entry stays visible.
    this.ndItem.active = !!cardData;
    this.ndAdd.active = !!isAdd;
    this.ndLock.active = !!lockLv;
    if (lockLv) this.txtLockLv.string = i18n(TEXT.opensAt, lockLv);
    // Name, level and stars belong to the occupied tent, which is hidden at this point.
    if (!cardData) return;
    setTxtItemColor(this.txtName, { id: cardData.id });
    setLevelColor(cardData.lv, this.txtTitle);
    this.stars.setStars(cardData.star, cardData.awaken);
  }

  private ask(type: number, uid: number): void {
    kivra.Net.request(Proto_MAP.MainCity.MsgChangeMagicPosReq, { type, uid, pos: this.tent.pos });
  }

  didClickAdd(): void {
    // Asked for at the tap, so it takes in heroes who have become free since the tent was drawn.
    const heroes = kivra.DataMgr.getDataInst('Card').getCampNoUpCard();
    if (!heroes.length) {
      tell(TEXT.nobody);
      return;
    }
    // Copies, so that `showType` and `click` are not written onto the heroes' own data.
    const itemList = heroes.map(hero => ({
      ...hero,
      showType: 'level' as const,
      // The hero is fixed when the list is built, but `ask` reads the place from the tent's entry
      // at the moment of the tap.
      click: () => this.ask(PLACE, hero.uid),
    }));
    openDesignatedUI(VIEW.heroChoice, { itemList });
  }

  didClickPutDown(): void {
    if (this.tent.cardData) this.ask(REMOVE, this.tent.cardData.uid);
  }

  didClickThisBtn(): void {
    const { cardData: item } = this.tent;
    if (item) openDesignatedUI(VIEW.hero, { hideButton: true, showUpButton: true, item });
  }
}

register(city_camp_unit);
