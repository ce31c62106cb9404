/*
 * Lets the player pick spare souls and essences for one soul to eat, and shows the level and
 * attributes that would follow. The choice lives in `meal`: tapped tiles, the amount popup and the
 * one-push button change it, and `showTiles` and `showGain` draw the list and the bar from it,
 * with the sums done in `meal.ts`. Nothing is eaten here: `didClickLv` only sends the choice off
 * as a request.
 */
import { ITEM, SETTING } from '../../../../content/names';
import { soulStep } from '../../../../content/rules/souls';
import { levelText } from '../../../../content/rules/terms';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getValueColorName, setQualityColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { attributeTexts } from '../../../helpers/things/attributes';
import type { check_box } from '../../../kit/controls/check_box';
import type { progress_bar } from '../../../kit/progress_bar';
import type { item_cell } from '../../../kit/things/item_cell';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { Piece } from '../gear/piece_after';
import { piece_view } from '../gear/piece_view';
import { GearType, gearKinds } from '../team/gear_kinds';
import type { card_book_unit, SoulTile } from './card_book_unit';
import { levelAfter, type Meal, mealForLevel, progressAfter, roomOf } from './meal';

/** Qualities to choose from, as the boxes stand. */
export const QUALITIES = [6, 5, 4, 3];
const TEXT = { highest: 1001076 };
/** Souls or essences have come or gone. */
const GOODS = ['MsgMapBagItemDataUpdate', 'MsgUpdateSoulBagRsp', 'MsgBagDataRsp'] as const;

const heroes = () => kivra.DataMgr.getDataInst('Card');
const bag = () => kivra.DataMgr.getDataInst('Bag');
const qualityOf = ({ id }: Piece) => Config('item')?.[id]?.quality ?? 0;
/**
 * A comparator in spite of its name: the higher quality comes first, as a 3 compared with a 6
 * gives 3. An item without a row counts as 0.
 */
const isBetter = (one: Piece, other: Piece) => qualityOf(other) - qualityOf(one);

/** Feeds others and essences to a war soul; what that brings is shown before. */
export class card_swallow_pop extends piece_view {
  cell!: item_cell;
  lbName!: Label;
  lbNow!: Label;
  lbNext!: Label;
  now!: attribute_list;
  next!: attribute_list;
  /**
   * Shown only while the meal lifts the soul to a higher level.
   */
  ndArrows!: Node;
  bar!: progress_bar;
  /** In the order of `QUALITIES`. */
  boxes!: check_box[];
  lbBoxes!: Label[];
  svTiles!: ScrollView<card_book_unit>;

  /**
   * Its souls are told apart by `uid`, not by `id`, as the bag can hold several of the same kind.
   */
  private meal: Meal = { souls: [], essences: 0 };

  override initData({ item }: { item: Piece }): void {
    this.piece = item;
    this.cell.setItem({ id: item.id });
    setTxtItemColor(this.lbName, { id: item.id });
    this.show();
  }

  override initWidget(): void {
    for (const [place, quality] of QUALITIES.entries()) {
      this.lbBoxes[place].string = getValueColorName(quality);
      setQualityColor(this.lbBoxes[place], quality);
    }
    this.followPieces('MsgSoulBagUpdate');
    // These messages only trim the meal; going through `show` would empty what the player has
    // picked so far.
    this.followState(() => this.keepWhatIsThere(), ...GOODS);
  }

  protected override show(): void {
    this.meal = { souls: [], essences: 0 };
    this.lbNow.string = levelText(this.piece.lv ?? 1);
    this.now.setAttributes(this.attributesAt(this.piece.lv));
    this.showTiles();
    this.showGain();
  }

  /** Souls that are gone can't be eaten. */
  private keepWhatIsThere(): void {
    const { souls, essences } = this.meal;
    const spare = new Set(this.spare().map(({ uid }) => uid));
    // With 5 essences chosen and 3 left in the bag, 3 stay chosen. Both draws below read the new
    // meal, so it is set first.
    this.meal = {
      souls: souls.filter(({ uid }) => spare.has(uid)),
      essences: Math.min(essences, bag().getItemCount(ITEM.soulEssence)),
    };
    this.showTiles();
    this.showGain();
  }

  // ---- what can be eaten

  private spare(): Piece[] {
    // The soul can't be its own food. The filter also makes a new array, so the sorting in
    // `showTiles` doesn't reorder the list that the bag gave.
    return bag()
      .getItemList(gearKinds[GearType.Soul].bag)
      .filter(({ uid }) => uid !== this.piece.uid);
  }

  /** Those of the ticked qualities: all while none is. */
  private isOffered(piece: Piece): boolean {
    // A box belongs to the quality at the same place: with only the second one ticked, `ticked` is
    // [5], and souls of quality 6, 4 and 3 are not offered.
    const ticked = QUALITIES.filter((_quality, place) => this.boxes[place].isOn);
    return !ticked.length || ticked.includes(qualityOf(piece));
  }

  /** What has been chosen is always there to be seen. */
  private showTiles(souls = this.spare().sort(isBetter)): void {
    const { meal } = this;
    const chosen = new Set(meal.souls.map(({ uid }) => uid));
    const held = bag().getItemCount(ITEM.soulEssence);
    const essences = {
      id: ITEM.soulEssence,
      count: meal.essences ? `${meal.essences}/${held}` : held,
      showArrow: meal.essences > 0,
      // The amount first goes back to 0, and only confirming in the popup sets it again, so until
      // then no essences are chosen.
      chooseClick: (_tile: SoulTile, on: boolean) => {
        this.takeEssences(0);
        if (on) this.chooseEssences(held);
      },
    };
    // Essences answer to the quality boxes too, by the quality in their own item row.
    const hasEssences = meal.essences > 0 || (held > 0 && this.isOffered(essences));
    const tiles = souls
      .filter(soul => chosen.has(soul.uid) || this.isOffered(soul))
      .map(soul => ({
        id: soul.id,
        lv: soul.lv,
        showArrow: chosen.has(soul.uid),
        chooseClick: (_tile: SoulTile, on: boolean) => {
          // Taking the soul out first keeps it from being in the meal twice.
          const others = this.meal.souls.filter(({ uid }) => uid !== soul.uid);
          this.meal.souls = on ? [...others, soul] : others;
          this.showGain();
        },
      }));
    this.svTiles.showItem([...tiles, ...(hasEssences ? [essences] : [])].map(tile => ({ ...tile, choose: true })));
  }

  private chooseEssences(max: number): void {
    const sureClick = (count: number) => this.takeEssences(count);
    kivra.ViewMgr.showUI('common_itemadd_pop', null, 0, { id: ITEM.soulEssence, num: max, min: 1, max, sureClick });
  }

  private takeEssences(count: number): void {
    this.meal.essences = count;
    this.showTiles();
    this.showGain();
  }

  // ---- what it brings

  private attributesAt(lv = 1) {
    // The data is asked for on a copy with level `lv`, so one method serves both the present and
    // the next level. With `newLevel` 10, level 9 gives the base alone, and level 10 the later
    // attributes as well.
    const { base, newAttr = [], newLevel = 0 } = heroes().getSoulData({ ...this.piece, lv });
    const later = lv >= newLevel ? newAttr : [];
    return [...(base ? [base] : []), ...later].map(gain => attributeTexts(gain));
  }

  private get isFull(): boolean {
    return (soulStep(Config, this.piece)?.level ?? 1) >= setting(SETTING.soulCap, 0);
  }

  private showGain(): void {
    const { piece, meal, isFull } = this;
    const [progress, room] = [progressAfter(piece, meal), roomOf(piece)];
    // At the cap the bar is simply full and the sums go unused. Below it a meal may overshoot: 50
    // experience and 3 essences worth 100 each, in a level of 300, read 350/300, while
    // `levelAfter` finds the level reached.
    this.bar.setProgress(isFull ? 1 : progress / room, isFull ? i18n(TEXT.highest) : `${progress}/${room}`);
    const level = isFull ? undefined : levelAfter(piece, meal, setting(SETTING.soulCap, 0));
    this.ndArrows.active = !!level;
    this.lbNext.string = level ? levelText(level) : '';
    this.next.setAttributes(level ? this.attributesAt(level) : []);
  }

  // ---- buttons

  didClickQuality(): void {
    this.showTiles();
  }

  didClickOnePush(): void {
    // Souls are taken from the front of this list, in the bag's order and not by quality. The same
    // list goes to `showTiles`, so the tiles stand in the order of eating.
    const souls = this.spare().filter(soul => this.isOffered(soul));
    this.meal = mealForLevel(this.piece, souls, bag().getItemCount(ITEM.soulEssence));
    this.showTiles(souls);
    this.showGain();
  }

  didClickLv(): void {
    const { piece, meal, isFull } = this;
    if (isFull) {
      tell(TEXT.highest);
      return;
    }
    const expCost = { id: ITEM.soulEssence, count: meal.essences };
    const itemCost = meal.souls.flatMap(({ uid }) => uid ?? []);
    kivra.Net.request(Proto_MAP.Soul.MsgStrengSoulLvReq, { uid: piece.uid, expCost, itemCost });
  }
}

register(card_swallow_pop);
