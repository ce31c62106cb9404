/*
 * Fills the page of one machine from the player's data and the tables, whether the player has it
 * or not.
 */
import { Component, type Label, type Node, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import type { price_tag } from '../../../kit/things/price_tag';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { gainsOf, levelRow, machines, starRow } from './machine_rows';

const TEXT = { putAway: 1001958, bring: 1002941, nobody: 1002942, brought: 1002943 };

/** What a war machine gives, or would give once it is set up. */
export class info_page extends Component {
  gains!: attribute_list;
  lbBrought!: Label;
  lbBring!: Label;
  cost!: price_tag;
  ndThere!: Node;
  ndMissing!: Node;

  show(id: number): void {
    const machine = machines().getMechaDataById(id);
    // A missing machine is shown as it would be at first, with level 1 and no stars.
    const { lv, star } = machine ?? { lv: 1, star: 0 };
    this.gains.setGains(gainsOf(levelRow(id, lv)?.attr, starRow(id, star)?.attr));
    this.ndThere.active = !!machine;
    this.ndMissing.active = !machine;
    // Its price is one piece of the item with the machine's own id.
    if (!machine) this.cost.setPrice({ id, count: 1 });
    // Whichever machine is in use, which need not be the one on this page; the button's text below
    // goes by the shown one.
    const brought = dataOf(kivra.NewStore.getData('GearData').list, 'dressed', true);
    this.lbBrought.string = brought ? i18n(TEXT.brought, Config('item')?.[brought.id]?.name ?? '') : i18n(TEXT.nobody);
    this.lbBring.string = i18n(machine?.dressed ? TEXT.putAway : TEXT.bring);
  }
}

register(info_page);
