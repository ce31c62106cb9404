import { Component, register } from '../../../engine';
import { explainTroop } from '../troops/explain';
import type { troop_card } from '../troops/troop_card';

interface DrawnTroop {
  cardId: number;
}

/** A troop that can come of a draw, or has just come. */
export class common_corps_unit extends Component {
  card!: troop_card;
  private id = 0;

  initData(_index: number, { cardId }: DrawnTroop): void {
    this.id = cardId;
    this.card.setTroop({ id: cardId });
  }

  didClick(): void {
    explainTroop(this.id);
  }
}

register(common_corps_unit);
