/*
 * Shows a defending team by its turn and its leader, and reports a click on the arrow as the row's
 * place. The owner of the list does the reordering.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { fight_uphead_unit } from './fight_uphead_unit';

const PLACES = 1002506;

interface Entry {
  uid: number;
  clickBack(place: number): void;
}

/** One of the teams that defend a city, by its turn. */
export class fight_upgroup_unit extends BaseComponent {
  txtPlace!: Label;
  head!: fight_uphead_unit;
  ndArrow!: Node;
  private place = 0;
  private entry!: Entry;

  initData(place: number, entry: Entry): void {
    Object.assign(this, { place, entry });
    // One text holds the names of the places, parted by `|`.
    this.txtPlace.string = i18n(PLACES).split('|')[place];
    const { list = [] } = kivra.DataMgr.getDataInst('Battle').getMyTeamData(entry.uid) ?? {};
    // The first filled slot gives the head: cardIds 0, 0, 7 give 7. An empty or unknown team gives
    // 0, which shows nobody.
    this.head.setData(list.find(({ cardId }) => cardId)?.cardId ?? 0);
    // The first team can only go down, the others go up.
    this.ndArrow.rotation = place ? -90 : 90;
  }

  didClickMove(): void {
    this.entry.clickBack(this.place);
  }
}

register(fight_upgroup_unit);
