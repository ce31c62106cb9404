import { call, delay, moveTo, type Node, register, scaleTo, sequence } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { itemEnough } from '../../../helpers/things/prices';
import { getServTime } from '../../../helpers/time';
import { type Choice, hallween_keepcharging3_unit } from './hallween_keepcharging3_unit';

export interface Box extends Choice {
  /** It is closed. */
  showBg?: boolean;
  /** For opening it; nothing once all floors are done. */
  costItem?: { id: number; count: number };
  /** What a place for the great prize does. */
  clickAdd?(): void;
}

const OVER = 1001358;
/** Seconds of each step of the shuffle. */
const STEP = 0.5;

/** A box of a floor: closed, or with what was in it. Before that it shows what may be there. */
export class halloween_box_unit extends hallween_keepcharging3_unit {
  ndContent!: Node;
  /** The closed box. */
  ndBg!: Node;
  private place = 0;
  private box: Box | undefined;
  private isShuffling = false;

  override initData(place: number, box: Box): void {
    const isOpened = !this.isShuffling && this.box?.showBg && !box.showBg;
    super.initData(place, box);
    this.place = place;
    this.box = box;
    this.ndContent.active = !box.showBg;
    this.ndBg.active = this.isShuffling || !!box.showBg;
    if (!isOpened) return;
    this.ndContent.scale = 0.5;
    this.ndContent.runAction(sequence(scaleTo(0.15, 1.15), scaleTo(0.1, 1)));
  }

  /** The box closes, flies to the middle of all, and comes back. */
  shuffle(): void {
    const { node, ndContent, ndBg } = this;
    this.isShuffling = true;
    for (const part of [ndContent, ndBg]) part.stopAllActions();
    ndContent.runAction(scaleTo(STEP, 0));
    ndBg.active = true;
    ndBg.scale = 0;
    const end = () => {
      this.isShuffling = false;
      ndContent.scale = 1;
      ndBg.active = !!this.box?.showBg;
    };
    const flight = [moveTo(STEP, -node.x, -node.y), moveTo(STEP, 0, 0)];
    ndBg.runAction(sequence(delay(STEP), scaleTo(STEP, 1), ...flight, call(end)));
  }

  private get isOver(): boolean {
    const isOver = getServTime() >= (this.box?.endTime ?? 0);
    if (isOver) tell(OVER);
    return isOver;
  }

  override didClickAddBtn(): void {
    if (!this.isOver) this.box?.clickAdd?.();
  }

  didClickBgBtn(): void {
    if (this.isShuffling || this.isOver) return;
    const { costItem, clickAdd } = this.box ?? {};
    if (!costItem) clickAdd?.();
    else if (itemEnough({ ...costItem, showpop: true })) {
      kivra.Net.request(Proto_MAP.Activity.MsgOpenBoxRwdReq, { pos: this.place + 1 });
    }
  }
}

register(halloween_box_unit);
