/*
 * Shows one trigram and starts what can be done with it. `initData` stores the piece, sets which
 * buttons show and calls `show`, which reads the table row by the piece's id and fills the parts.
 * The button handlers work on that same piece: they send a request, open another popup or, when
 * the row does not allow the step, tell the reason.
 */
import type { StepAttributes } from '../../../../content/tables/forms';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setOneString } from '../../../helpers/things/attributes';
import type { star_row } from '../../../kit/heroes/star_row';
import type { item_showcase } from '../../../kit/things/item_showcase';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { chooseOf } from '../gear/choose_piece';
import type { Piece } from '../gear/piece_after';
import { piece_view } from '../gear/piece_view';
import type { random_lines } from '../refining/random_lines';
import { trigramKind } from '../team/gear_kinds';
import { spareTrigrams } from './spare_trigrams';

interface TrigramData {
  item: Piece;
  /** It is only looked at. */
  hideButton?: boolean;
  /** It lies in the bag, and can be melted down. */
  showSmelt?: boolean;
}

const TEXT = { suit: 1002419, lowRank: 1002421, fewStars: 1002422, highest: 1002426 };
/** So many pieces of a set give something. */
const SUITS = [2, 4];
const REFINED_FROM = 2;
/** A rank or a number of stars, from which on a trigram gets more of them. */
const STARS_FROM = { rank: 3, star: 5 };

/** A trigram: what it gives alone and with others, and the ways to raise or change it. */
export class card_formation_pop extends piece_view {
  showcase!: item_showcase;
  stars!: star_row;
  base!: attribute_list;
  lines!: random_lines;
  /** In the order of `SUITS`. */
  lbSuits!: Label[];
  lbGains!: Label[];
  ndButtons!: Node;
  ndSmelt!: Node;

  /**
   * Which buttons show is settled here and left alone by `show`, so a redraw does not bring hidden
   * ones back.
   */
  override initData({ item, hideButton = false, showSmelt = false }: TrigramData): void {
    this.piece = item;
    this.ndButtons.active = !hideButton;
    this.ndSmelt.active = showSmelt;
    this.show();
  }

  override initWidget(): void {
    this.followPieces('MsgArrangeBagUpdate');
  }

  /**
   * Looked up at each use, so it fits whatever piece is held now. An unknown id gives an empty
   * row, and the callers supply their own defaults.
   */
  private get row() {
    return Config('trigram')?.[this.piece.id] ?? {};
  }

  protected override show(): void {
    const { initial = [], star = 0, suitattr = [] } = this.row;
    this.showcase.setItem(this.piece.id);
    this.stars.setStars(star);
    this.base.setGains(initial);
    this.lines.setPiece(this.piece);
    for (const [place, pieces] of SUITS.entries()) {
      this.lbSuits[place].string = i18n(TEXT.suit, star, pieces);
      this.lbGains[place].string = gainsFor(suitattr, pieces);
    }
  }

  // ---- buttons

  didClickDownBtn(): void {
    const { uid = 0, equipIndex: equipPos = 0 } = this.piece;
    // With `cardPos` 0 the piece goes to nobody, which is how it is taken off.
    trigramKind.wear({ uid, cardPos: 0, equipPos });
  }

  didClickChangeBtn(): void {
    const { cardPos = 0, equipIndex: equipPos = 1 } = this.piece;
    // The same slot picks the candidates and is the target, so slot 3 is offered trigrams of type
    // 3.
    chooseOf(trigramKind, spareTrigrams(equipPos), { cardPos, equipPos });
  }

  didClickClearBtn(): void {
    const { piece: item, row } = this;
    // A missing rank counts as 0 and is refused; rank 2 is the first to pass.
    if ((row.rank ?? 0) < REFINED_FROM) tell(TEXT.lowRank);
    else kivra.ViewMgr.showUI('card_formation2_pop', null, 0, { item });
  }

  didClickStarBtn(): void {
    const { rank = 0, star = 0, starupid } = this.row;
    // Refused here only when both are low: rank 2 with 4 stars is, while rank 2 with 5 stars or
    // rank 3 with none goes on. After that, a row without `starupid` has no next step to open.
    if (rank < STARS_FROM.rank && star < STARS_FROM.star) tell(TEXT.fewStars);
    else if (starupid) kivra.ViewMgr.showUI('card_formationstar_pop', null, 0, { item: this.piece });
    else tell(TEXT.highest);
  }

  didClickSmeltBtn(): void {
    kivra.Net.request(Proto_MAP.Arrange.MsgArrangeSmeltReq, { uidList: [this.piece.uid ?? 0] });
    // Closes right after sending, without waiting for the answer.
    this.close();
  }
}

/**
 * An entry starts with the pieces it needs, and the rest is the attribute: for 2 pieces, `[2, 7,
 * 50]` passes `[7, 50]` on and `[4, 7, 90]` is skipped. The match is exact, so the text for 4 does
 * not repeat that for 2. No match gives an empty text, which blanks the label.
 */
const gainsFor = (gains: StepAttributes, pieces: number) =>
  gains
    .filter(([needed]) => needed === pieces)
    .map(([, ...attribute]) => setOneString(attribute))
    .join('\n');

register(card_formation_pop);
