/*
 * Fills a ranking line with the place, name and level of one entry, replacing whatever it showed
 * before.
 */
import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type RichText, register } from '../../../engine';
import { setLevelColor } from '../../../helpers/texts/colors';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import type { place_mark } from '../../../kit/people/place_mark';

/** Who holds a place, in a line. */
export class hegemony_rank2_unit extends BaseComponent {
  place!: place_mark;
  txtName!: RichText;
  txtLevel!: Label;

  initData(_index: number, { rank, roleId, name, lv }: Common.RankEntry): void {
    this.place.setPlace(rank);
    setRoleRichtext(roleId, this.txtName, name, '', true);
    // Nothing else here writes the level's label, so its text as well as its colour is left to
    // this helper.
    setLevelColor(lv, this.txtLevel);
  }
}

register(hegemony_rank2_unit);
