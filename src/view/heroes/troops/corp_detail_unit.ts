import { levelText } from '../../../../content/rules/terms';
import type { SoldierRow } from '../../../../content/tables/troops/troops.rows';
import { Component, type Label, register } from '../../../engine';
import type { Entry } from '../../../helpers/things/attributes';
import type { attribute_list } from '../../../kit/values/attribute_list';
import type { troop_card } from './troop_card';

/** What a troop can do at a level. */
export class corp_detail_unit extends Component {
  card!: troop_card;
  lbSkill!: Label;
  gains!: attribute_list;

  setData(row?: SoldierRow): void {
    this.node.active = !!row;
    if (!row) return;
    this.card.setTroop({ id: row.itemid, lv: row.level });
    this.lbSkill.string = `${row.skill_name ?? ''}  ${levelText(row.level ?? 1)}`;
    this.gains.setGains(row.attr as readonly Entry[] | undefined);
  }
}

register(corp_detail_unit);
