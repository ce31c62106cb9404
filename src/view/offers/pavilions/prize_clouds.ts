import type { RowPrefab } from '../../../core/list/scroll_view_item';
import { Component, call, delay, moveTo, type Node, register, sequence } from '../../../engine';
import type { monthend_weapon_unit, PoolPrize } from './monthend_weapon_unit';

/** Each prize flies to the middle a little later; then all are back. */
const [STEP, SHOW] = [0.2, 1.5];

/** Prizes on clouds around a showpiece, which fly to its middle before a draw is told. */
export class prize_clouds extends Component {
  pfbPrize!: RowPrefab<monthend_weapon_unit>;
  /** Where the prizes lie. */
  places!: Node[];
  /** A tap on it ends the flight. */
  ndCover!: Node;
  private prizes: Node[] = [];
  private landed: (() => void) | undefined;

  override onLoad(): void {
    this.ndCover.on('click', () => this.land(), this);
  }

  get areFlying(): boolean {
    return !!this.landed;
  }

  /** As many as there is room for. */
  setPrizes(prizes: readonly PoolPrize[]): void {
    for (const prize of this.prizes) prize.destroy();
    this.prizes = prizes.slice(0, this.places.length).map((prize, place) => {
      const node = this.pfbPrize.instantiate();
      this.places[place].addChild(node);
      node.getComponent(this.pfbPrize.script)?.setData(prize);
      return node;
    });
  }

  fly(landed: () => void): void {
    this.land();
    this.landed = landed;
    this.ndCover.active = true;
    for (const [place, prize] of this.prizes.entries()) {
      const { x, y } = this.places[place];
      prize.runAction(moveTo(STEP * place, -x, -y));
    }
    const end = call(() => this.land());
    this.ndCover.runAction(sequence(delay(SHOW), end));
  }

  private land(): void {
    const { landed } = this;
    this.landed = undefined;
    this.ndCover.stopAllActions();
    this.ndCover.active = false;
    for (const prize of this.prizes) {
      prize.stopAllActions();
      prize.setPosition(0, 0);
    }
    landed?.();
  }
}

register(prize_clouds);
