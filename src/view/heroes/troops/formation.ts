import type { Common } from '../../../../content/made/messages';

export const SLOTS = [1, 2, 3, 4];

/** Why a troop finds no place. */
export enum Obstacle {
  SameKind = 1,
  Full,
}

/** Who is to stand where: nothing of it counts before it is saved. */
export class Formation {
  private readonly places = new Map<number, Common.Item>();
  /** The empty place that the next troop gets. */
  lit: number | undefined;

  constructor(troops: readonly Common.Item[]) {
    for (const troop of troops) if (troop.equipIndex) this.places.set(troop.equipIndex, troop);
  }

  at(slot: number): Common.Item | undefined {
    return this.places.get(slot);
  }

  slotOf(uid: number): number | undefined {
    return SLOTS.find(slot => this.at(slot)?.uid === uid);
  }

  /** Puts a troop on the lit place, or the first empty one. */
  place(troop: Common.Item): Obstacle | undefined {
    if (SLOTS.some(slot => this.at(slot)?.id === troop.id)) return Obstacle.SameKind;
    const slot = this.lit ?? SLOTS.find(each => !this.at(each));
    if (!slot) return Obstacle.Full;
    this.places.set(slot, troop);
    this.lit = undefined;
    return undefined;
  }

  clear(slot: number): void {
    this.places.delete(slot);
  }

  get list(): { uid: number; equipIndex: number }[] {
    return SLOTS.flatMap(slot => {
      const troop = this.at(slot);
      return troop ? [{ uid: troop.uid, equipIndex: slot }] : [];
    });
  }
}
