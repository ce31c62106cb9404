import { Component, register } from '../../../engine';
import { rowWith } from '../../../tables/row_with';
import type { troop_card } from '../troops/troop_card';

interface NewTroop {
  cardId: number;
}

/** A troop that has just come. */
export class common_corps_unit extends Component {
  card!: troop_card;
  private id = 0;

  initData(_index: number, { cardId }: NewTroop): void {
    this.id = cardId;
    this.card.setTroop({ id: cardId });
  }

  didClick(): void {
    const row = rowWith('soldier', { itemid: this.id, level: 1 });
    if (row) kivra.ViewMgr.showUI('corp_detail_sys', null, 0, row);
  }
}

register(common_corps_unit);
