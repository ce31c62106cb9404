import { SETTING } from '../../../../content/names';
import { type AwakeningPlace, awakeningPlaces, nextAwakening } from '../../../../content/rules/awakening';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setQualityColor } from '../../../helpers/texts/colors';
import { heroName } from '../../../helpers/things/heroes';
import { itemEnough } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { star_row } from '../../../kit/heroes/star_row';
import type { price_tag } from '../../../kit/things/price_tag';
import type { skill_words } from '../../../kit/things/skill_words';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { HeroRecord } from '../detail/hero_record';
import type { awake_place } from './awake_place';
import { awakeningGains } from './gains';

type Awakening = ReturnType<typeof nextAwakening>;

/** Of all places together. */
const HEROES = 5;
const STARS = 10;
/** Places that the player fills; the others fill by themselves. */
const [WOKEN, CAMP] = [2, 3];
const TEXT = { level: 1002316, normal: 1002317, special: 1002318, woken: 1002320, missing: 1002325, sure: 1002330 };

const qualityOf = ({ id }: Hero) => Config('card')?.[id]?.quality ?? 0;
const cheapestFirst = (one: Hero, other: Hero) => qualityOf(one) - qualityOf(other) || one.lv - other.lv;

/** Awakens the chosen hero, which uses up others. */
export class card_awake_unit extends BaseComponent {
  lbTitle!: Label;
  stars!: star_row;
  /** What the stars will look like. */
  spStar!: Sprite;
  places!: awake_place[];
  normal!: skill_words;
  special!: skill_words;
  lbGains!: Label;
  cost!: price_tag;
  /** All that is gone after the last level. */
  ndNext!: Node;
  ndPlaces!: Node;
  ndTop!: Node;
  ndAwake!: Node;
  lbStars!: Label;

  private hero!: HeroRecord;
  private row: Awakening;
  private rules: AwakeningPlace[] = [];
  private costs: RewardEntry<number>[] = [];
  /** Who could be used up. */
  private spare: Hero[] = [];
  /** Who will be, by place. */
  private given: Hero[][] = [];

  /** Whoever was chosen before is safe again. */
  setData(hero: HeroRecord): void {
    this.hero = hero;
    this.row = nextAwakening(Config, hero);
    this.rules = this.row ? awakeningPlaces(Config, this.row) : [];
    this.costs = getItemDataAtStr(this.row?.consumes, false);
    this.spare = kivra.DataMgr.getDataInst('Card')
      .getCardData(true)
      .filter(({ uid }) => uid !== hero.uid);
    this.given = this.rules.map((rule, place) => (place < WOKEN ? this.takeFirst(rule) : []));
    this.showHero();
    this.showPlaces();
  }

  private takeFirst({ count, fits }: AwakeningPlace): Hero[] {
    const found = count ? this.spare.find(fits) : undefined;
    this.spare = this.spare.filter(hero => hero !== found);
    return found ? [found] : [];
  }

  private showHero(): void {
    const { hero, row, costs } = this;
    const { awaken = 0, star = 0 } = hero;
    this.lbTitle.string = `【${heroName(hero)}  ${i18n(TEXT.level, awaken)}】`;
    setQualityColor(this.lbTitle, Config('card')?.[hero.id]?.quality);
    this.stars.setStars(star, awaken, STARS);
    this.spStar.spriteFrame = frameByName(`star-${row ? awaken + 2 : awaken + 1}`);
    this.ndPlaces.active = this.ndNext.active = !!row;
    this.ndTop.active = !row;
    const [special, normal] = row?.skill ?? [];
    this.normal.setSkill(normal, name => i18n(TEXT.normal, name));
    this.special.setSkill(special, name => i18n(TEXT.special, name));
    this.lbGains.string = row ? awakeningGains(hero.id, awaken, awaken + 1) : '';
    this.cost.node.active = costs.length > 0;
    if (costs.length) this.cost.setPrice(costs[0]);
    const needed = Number(setting(SETTING.awakening, [])[2] ?? 0);
    this.ndAwake.active = star >= needed;
    this.lbStars.string = star >= needed ? '' : `武将达到${needed}星方可觉醒`;
  }

  private showPlaces(): void {
    const { row, rules, places, given } = this;
    if (!row) return;
    const filling = (place: number) => ({ given: given[place].length, needed: rules[place].count });
    places[0].showHero(row.cardid, filling(0));
    places[1].showHero(row.specific ?? row.cardid, filling(1));
    places[WOKEN].showOffer(i18n(TEXT.woken, row.awaken ?? 0), filling(WOKEN));
    places[CAMP].showOffer('同阵营武将', filling(CAMP), row.group?.[0]);
  }

  // ---- the places that the player fills

  didClickSpecific(): void {
    this.choose(WOKEN);
  }

  didClickGroup(): void {
    this.choose(CAMP);
  }

  private choose(place: number): void {
    const { given, rules, spare } = this;
    const elsewhere = given[place === WOKEN ? CAMP : WOKEN];
    const { count, fits } = rules[place];
    kivra.ViewMgr.showUI('card_awake_pop', null, 0, {
      bagList: spare.filter(hero => fits(hero) && !elsewhere.includes(hero)).sort(cheapestFirst),
      chooseList: given[place],
      type: place + 1,
      maxNum: count,
      hideTips: place === CAMP,
      click: (type: number, list: Hero[]) => {
        this.given[type - 1] = list;
        this.showPlaces();
      },
    });
  }

  // ----

  didClickAwakeBtn(): void {
    const consumeUid = this.given.flat().map(({ uid }) => uid);
    if (consumeUid.length < HEROES || !this.costs.every(cost => itemEnough(cost))) {
      tell(TEXT.missing);
      return;
    }
    const { uid } = this.hero;
    const sureCallback = () => kivra.Net.request(Proto_MAP.Card.MsgCardAwakenReq, { uid, consumeUid });
    kivra.ViewMgr.showAlert({ describe: i18n(TEXT.sure), sureCallback });
  }

  didClickPreviewBtn(): void {
    kivra.ViewMgr.showUI('card_awake2_pop', null, 0, { cardId: this.hero.id });
  }
}

register(card_awake_unit);
