/*
 * Shows a piece's present lines beside the ones waiting to replace them, and keeps track of the
 * locks and the price. A subclass gives `refining`: the event to follow, the material, and the two
 * actions behind the buttons. Those buttons only call the actions and change no line themselves,
 * while a click on a lock changes just the locks and the price.
 */
import { CURRENCY, SETTING } from '../../../../content/names';
import { refiningOf } from '../../../../content/rules/refining';
import { countText } from '../../../../content/rules/terms';
import { frameByName, type Label, type Node, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { star_row } from '../../../kit/heroes/star_row';
import type { cost_line } from '../../../kit/things/cost_line';
import type { item_showcase } from '../../../kit/things/item_showcase';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { Piece } from '../gear/piece_after';
import { type PieceUpdate, piece_view } from '../gear/piece_view';
import type { refine_line } from './refine_line';

interface Refining {
  event: PieceUpdate;
  /** The item that it is paid with. */
  material: number;
  /** Rolls new lines; those with these numbers stay. */
  roll(uid: number | undefined, locked: number[]): void;
  /** The new lines take the place of the old ones. */
  keep(uid: number | undefined): void;
}

const TEXT = { refined: 1002423, allLocked: 2200002 };

/** Lets luck change the lines of a worn piece. New ones wait beside the old ones until they are kept or rolled anew. */
export abstract class refine_view extends piece_view {
  showcase!: item_showcase;
  stars: star_row | undefined;
  lbHeld!: Label;
  lbHeldCount!: Label;
  lbNothing!: Label;
  /** By the number of the line. */
  old!: refine_line[];
  fresh!: refine_line[];
  ndArrows!: Node[];
  ndLocks!: Node[];
  spLocks!: Sprite[];
  costs!: cost_line;
  ndKeep!: Node;

  /**
   * Numbers of the locked lines, counted from 1, in the order they were clicked. `show` leaves
   * them alone, so locks outlast a redraw.
   */
  private readonly locked: number[] = [];
  /**
   * What `showPrice` worked out last. `didClickClear` checks this, so a change to `locked` must be
   * followed by `showPrice`.
   */
  private price: RewardEntry<number>[] = [];

  /**
   * A subclass sets this as a field, which happens after the base constructor, so nothing may read
   * it there.
   */
  protected abstract readonly refining: Refining;

  override initData({ item }: { item: Piece }): void {
    // Comes first, since `show` and `showPrice` both read the piece.
    this.piece = item;
    this.show();
    this.showPrice();
  }

  override initWidget(): void {
    const { event, material } = this.refining;
    this.followPieces(event);
    setTxtItemColor(this.lbHeld, { id: material });
    this.followBag(() => this.showHeld());
    // Draws the count at once, without waiting for a change in the bag.
    this.showHeld();
  }

  private showHeld(): void {
    this.lbHeldCount.string = countText(kivra.DataMgr.getDataInst('Bag').getItemCount(this.refining.material));
  }

  protected override show(): void {
    const { id, clCount = 0, randomAttr = [], cacheAttr = [] } = this.piece;
    this.showcase.setItem(id, i18n(TEXT.refined, clCount));
    this.stars?.setStars(Config('trigram')?.[id]?.star);
    // `fresh` sets the number of rows; the other arrays need an entry for each of its places. A
    // place without a line passes undefined, which hides that cell.
    for (const [place, line] of this.fresh.entries()) {
      this.old[place].setLine(id, randomAttr[place]);
      line.setLine(id, cacheAttr[place]);
      this.ndArrows[place].active = !!cacheAttr[place];
      // Only a present line can be locked; a waiting one alone brings no lock.
      this.ndLocks[place].active = !!randomAttr[place];
    }
    this.lbNothing.node.active = !randomAttr.length && !cacheAttr.length;
    this.ndKeep.active = cacheAttr.length > 0;
  }

  private showPrice(): void {
    const { locked, spLocks } = this;
    // Places start at 0 and line numbers at 1, hence `place + 1`.
    for (const [place, lock] of spLocks.entries())
      lock.spriteFrame = frameByName(locked.includes(place + 1) ? 'lock-on' : 'lock-off');
    this.price = getItemDataAtStr(refiningOf(Config, this.piece.id).refinecost, false);
    // Each lock costs extra gold: two locks at a setting of 50 add 100. Without locks no gold
    // entry is added.
    if (locked.length)
      this.price.push({ id: CURRENCY.gold, count: locked.length * Number(setting(SETTING.lockPrice, 0)) });
    this.costs.setCosts(this.price);
  }

  // ---- buttons

  didClickArrow(_event: unknown, place: unknown): void {
    const { locked } = this;
    const line = Number(place) + 1;
    if (locked.includes(line)) locked.splice(locked.indexOf(line), 1);
    else locked.push(line);
    this.showPrice();
  }

  didClickClear(): void {
    if (!canAfford(this.price)) return;
    // With every line locked a roll could change nothing, so the player is told and no roll is
    // made.
    if (this.locked.length === refiningOf(Config, this.piece.id).attr_count) {
      tell(TEXT.allLocked);
      return;
    }
    // Hands over a copy, so that later clicks on the locks cannot change the list already given.
    this.refining.roll(this.piece.uid, [...this.locked]);
  }

  didClickSave(): void {
    this.refining.keep(this.piece.uid);
  }
}
