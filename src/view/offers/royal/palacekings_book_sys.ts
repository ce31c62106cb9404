/*
 * Fills the cabinet by joining each treasure of the table with the player's entry for it. The list
 * is built on opening and again whenever MsgAtlasDataRsp arrives, so a change made in a popup
 * shows here too.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';
import type { palacekings_book_unit } from './palacekings_book_unit';
import { entryOf, treasures } from './treasures';

const OWNED = 1002261;

/** A cabinet with a niche for every royal treasure. */
export class palacekings_book_sys extends view_base {
  svPieces!: ScrollView<palacekings_book_unit>;
  lbCount!: Label;

  override initWidget(): void {
    this.addStateLister(() => this.show(), 'MsgAtlasDataRsp');
    this.show();
  }

  private show(): void {
    const pieces = treasures().map(([type, row]) => ({ row, entry: entryOf(type) }));
    // A treasure without an entry counts as not owned, just like one of status 0.
    const owned = pieces.filter(({ entry }) => entry?.status).length;
    this.lbCount.string = `${i18n(OWNED)}:${owned}/${pieces.length}`;
    this.svPieces.showItem(pieces);
  }
}

register(palacekings_book_sys);
