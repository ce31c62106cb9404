/*
 * Lists the rewards of a treasure's level and sends the chosen one to the server. Each unit gets a
 * choose callback and reports itself with its place; the popup keeps the one choice and moves the
 * tick.
 */
import type { OfficialRank } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { view_base } from '../../view_base';
import type { palacekings_choose_unit } from './palacekings_choose_unit';
import { canUse, entryOf, levelOf } from './treasures';

const SHORT = 1002686;

/** Lets the player choose what a royal treasure brings. */
export class palacekings_choose_pop extends view_base {
  svThings!: ScrollView<palacekings_choose_unit>;
  private entry!: OfficialRank.Atlas;
  /**
   * Kept so that its tick can be taken away when another is chosen.
   */
  private chosen: palacekings_choose_unit | undefined;
  private place = 0;

  override initData(entry: OfficialRank.Atlas): void {
    this.entry = entry;
    const choose = (unit: palacekings_choose_unit, place: number) => this.choose(unit, place);
    // Every thing carries the callback with it, so a unit needs no knowledge of this popup.
    this.svThings.showItem(getItemDataAtStr(levelOf(entry).reward, false).map(thing => ({ ...thing, choose })));
  }

  private choose(unit: palacekings_choose_unit, place: number): void {
    // The old tick goes first; choosing the same unit again therefore leaves it ticked.
    this.chosen?.setSelect(false);
    this.chosen = unit;
    this.place = place;
    unit.setSelect(true);
  }

  didClickSure(): void {
    const { type } = this.entry;
    // Checks the latest stored entry, as it may have changed since the popup opened.
    if (!canUse(entryOf(type) ?? this.entry)) {
      tell(SHORT);
      return;
    }
    // Places count from 0 but positions from 1: the third thing is sent as 3.
    kivra.Net.request(Proto_MAP.OfficialRank.MsgKSAtlasReq, { id: type, pos: this.place + 1 });
    this.close();
  }
}

register(palacekings_choose_pop);
