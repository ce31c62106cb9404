/*
 * Shows rewards and, when a viewBack callback comes with the data, offers a video for 20 seconds.
 * initData must run before initWidget, which picks the closing hint or the video part by that
 * callback. The video button and the countdown both end in close, which reports the choice.
 */
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import type { reward_scroll } from './reward_scroll';

interface RewardData {
  itemList?: readonly CellItem[];
  /** For what is still to come. */
  title?: string;
  /** Offers a video, and is told in the end whether the player chose it. */
  viewBack?(watched: boolean): void;
}

const CLOSES_IN = 1002276;
const SECONDS = 20;

/** Shows what the player got. */
export class common_get_sys extends view_base {
  lbTitle!: Label;
  scroll!: reward_scroll;
  ndVideo!: Node;
  ndClose!: Node;
  txtTimeGet!: Label;
  private viewBack: RewardData['viewBack'];
  private timeLeft = 0;
  private watched = false;

  override initData({ itemList = [], title, viewBack }: RewardData): void {
    if (title) this.lbTitle.string = title;
    this.scroll.setItems(itemList);
    this.viewBack = viewBack;
    this.timeLeft = viewBack ? SECONDS : 0;
  }

  override initWidget(): void {
    this.ndVideo.active = !!this.viewBack;
    this.ndClose.active = !this.viewBack;
  }

  override update(dt: number): void {
    super.update(dt);
    // Zero means that no countdown runs: there was no offer, or its time is up.
    if (!this.timeLeft) return;
    this.timeLeft = Math.max(0, this.timeLeft - dt);
    // Rounded up, so 19.7 seconds left still reads 20.
    this.txtTimeGet.string = i18n(CLOSES_IN, Math.ceil(this.timeLeft));
    if (!this.timeLeft) this.close();
  }

  didClickVideoBtn(): void {
    // Has to be set before close, which hands it to the callback.
    this.watched = true;
    this.close();
  }

  override close(): void {
    const { viewBack } = this;
    // Taken out before closing, so a second close finds nobody left to tell.
    this.viewBack = undefined;
    super.close();
    viewBack?.(this.watched);
  }
}

register(common_get_sys);
