/*
 * Draws one level of the order and lets the player claim or unlock it. endOf reduces the status of
 * both tracks and the purchase to one of four ends, and initData derives the frame, the badge and
 * the visible button from it. fill draws either track in the same way. The level is kept for the
 * claim, which names nothing else.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { isEndAct } from '../../../helpers/ways/gates';
import { PALE } from '../../../kit/offers/reward_row';
import type { item_row } from '../../../kit/things/item_row';
import type { Rewarding } from '../../../mgrs/data/active/rules';

/**
 * Rules and states are separate, since the rules say what a reward is and the server says how far
 * it has come.
 */
interface LevelRow {
  /** What the free reward is; some levels have none. */
  actCfg?: Rewarding;
  rwdData?: Activity.OrderRwd;
  /** What is paid for. */
  cfgBuyData?: Rewarding;
  buyData: Activity.OrderRwd;
  isBuy: number;
}

type End = 'waiting' | 'ready' | 'locked' | 'got';

const FRAMES: Record<End, string> = { waiting: 'row', ready: 'row-on', locked: 'row', got: 'row-off' };
/** So many cells fit into the room of a track. */
const ROOM = 2;

/** What can be done with a level: both of its rewards are claimed at once. */
export function endOf({ rwdData, buyData, isBuy }: Pick<LevelRow, 'rwdData' | 'buyData' | 'isBuy'>): End {
  // An unclaimed free reward decides first, so a ready one can be claimed even when the order is
  // not bought.
  if (rwdData && rwdData.status !== TAKEN) return rwdData.status === READY ? 'ready' : 'waiting';
  // From here on the free reward is taken or does not exist, so only the paid one counts.
  if (buyData.status === TAKEN) return 'got';
  // Without a free reward, the paid status is the only sign that the level is not reached yet.
  if (!rwdData && buyData.status === WAITING) return 'waiting';
  // What remains is an unclaimed paid reward: claimable for buyers, otherwise a reason to offer
  // the unlocking.
  return isBuy ? 'ready' : 'locked';
}

/** A level with its free reward and the one that is paid for. */
export class actGeneral_unit extends BaseComponent {
  spFrame!: Sprite;
  spLevel!: Sprite;
  lbLevel!: Label;
  free!: item_row;
  paid!: item_row;
  ndLock!: Node;
  ndWaiting!: Node;
  ndClaim!: Node;
  ndUnlock!: Node;
  ndGot!: Node;
  private lv = 0;

  initData(_index: number, row: LevelRow): void {
    const { actCfg, cfgBuyData, rwdData, buyData, isBuy } = row;
    const end = endOf(row);
    this.lv = buyData.lv;
    this.spFrame.spriteFrame = frameByName(FRAMES[end]);
    // Only a waiting level gets the dull badge; a locked one is already reached.
    this.spLevel.spriteFrame = frameByName(end === 'waiting' ? 'order-level-off' : 'order-level');
    this.lbLevel.string = String(this.lv);
    fill(this.free, actCfg, rwdData?.status);
    fill(this.paid, cfgBuyData, buyData.status);
    // The lock follows the purchase alone, so it also covers levels not reached yet.
    this.ndLock.active = !isBuy;
    this.ndWaiting.active = end === 'waiting';
    this.ndClaim.active = end === 'ready';
    this.ndUnlock.active = end === 'locked';
    this.ndGot.active = end === 'got';
  }

  didClickClaim(): void {
    if (!isEndAct(ACTIVITY.nobility)) kivra.Net.request(Proto_MAP.Activity.MsgGenLvRwdReq, { lv: this.lv });
  }

  didClickUnlock(): void {
    if (!isEndAct(ACTIVITY.nobility)) kivra.ViewMgr.showUI('actGeneral_pop');
  }
}

function fill(items: item_row, rule?: Rewarding, status?: number): void {
  const list = getItemDataAtStr(rule?.reward);
  items.setItems(list);
  // Shrinks long lists to the room of two cells: three items give 2/3, one stays at 1. An empty
  // list divides by zero, and Math.min turns that Infinity into 1.
  items.node.scale = Math.min(1, ROOM / list.length);
  items.node.opacity = status === TAKEN ? PALE : OPAQUE;
}

register(actGeneral_unit);
