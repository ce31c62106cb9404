import type { SoldierRow } from '../../../../content/tables/troops/troops.rows';
import { Component, type Label, register } from '../../../engine';
import type { troop_card } from './troop_card';

/** What a troop can do at a level. */
export class corp_detail_unit extends Component {
  card!: troop_card;
  lbSkill!: Label;
  lbGains!: Label;

  setData(row?: SoldierRow): void {
    this.node.active = !!row;
    if (!row) return;
    this.card.setTroop({ id: row.itemid, lv: row.level });
    this.lbSkill.string = `${row.skill_name ?? ''}   LV${row.level}`;
    this.lbGains.string = row.introduce ?? '';
  }
}

register(corp_detail_unit);
