/*
 * Runs the hatching draw. The prizes come from the rules and go to a list, whose cells report back
 * through shown, so that the ring can light them by place. An answer to a draw sends the light to
 * the last prize won, and the winnings are shown when it stops. Until then update shakes the egg.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { hatching } from '../../../../content/rules/activities/hatching';
import type { light_ring } from '../../../core/carousel/light_ring';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { canAfford, getDrawCostById } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { sure_count } from '../../../kit/draws/sure_count';
import { SHORT } from '../../../kit/text';
import { Config } from '../../../tables/config';
import type { common_hatch_unit, HatchPrize } from './common_hatch_unit';
import { draw_view, showPrizes } from './draw_view';

const TEXTS = { sure: 1002288, rules: 1002291, left: 1002292 };
/** Rows of `draw`. */
const [ONE, TEN] = [7, 8];
/** The light jumps about for two seconds. */
const PACE = { laps: 0, jumps: 17, tick: 0.1, rest: 0.3 };
/** The egg shakes by so many degrees, so many times a second. */
const SHAKE = { degrees: 4, rate: 5 };

/** A phoenix sits on an egg: what hatches is drawn among the prizes below. */
export class common_hatch_sys extends draw_view {
  ring!: light_ring;
  svPrizes!: ScrollView<common_hatch_unit>;
  ndEgg!: Node;
  counted!: sure_count;
  rtSure!: RichText;
  lbLeft!: Label;
  buttons!: draw_buttons;
  override ActId = ACTIVITY.hatching;
  private prizes: HatchPrize[] = [];
  /**
   * Cells by place, filled by the list as it sets them up.
   */
  private readonly cells = new Map<number, common_hatch_unit>();
  private shaken = 0;

  override initWidget(): void {
    this.lbLeft.string = i18n(TEXTS.left);
    this.showTime();
    // The buttons show the first cost of each row, while didClickDraw checks the whole cost.
    this.buttons.setPrices(...[ONE, TEN].map(row => getDrawCostById(row)[0]));
    this.followState(() => this.showPool(), 'UpdateActData');
    this.followState(() => this.showCounted(), 'MsgDrawCardInfoRsp', 'MsgDrawCardRsp');
    this.addStateLister(drawn => this.turn(drawn), 'MsgDrawCardRsp');
    this.showPool();
    this.showCounted();
  }

  override update(dt: number): void {
    super.update(dt);
    // Going back to 0 at rest makes the sine 0 as well, so the egg ends upright. At 5 shakes a
    // second the full 4 degrees are first reached after 0.05 seconds.
    this.shaken = this.ring.isRunning ? this.shaken + dt : 0;
    this.ndEgg.rotation = SHAKE.degrees * Math.sin(2 * Math.PI * SHAKE.rate * this.shaken);
  }

  private showPool(): void {
    // New slots must not replace those the light is running over.
    if (this.ring.isRunning) return;
    const shown = (place: number, cell: common_hatch_unit) => this.cells.set(place, cell);
    this.prizes = this.rulesOf(hatching.prize).map(({ id, count, quality }) => ({ id, count, quality, shown }));
    // The cell is looked up when the light comes, not now, because the list has not made its cells
    // yet at this point. A place without a cell is passed over in silence.
    this.ring.slots = this.prizes.map((_, place) => ({
      setLight: (on: boolean) => this.cells.get(place)?.setMask(on),
    }));
    this.svPrizes.showItem(this.prizes);
  }

  /** How long something rare can still be waited for. */
  private showCounted(): void {
    const { fLowTimes = 0 } = kivra.NewStore.getData('DrawCardInfo');
    // The limit is taken from the row for ten draws. With a limit of 50 and 12 counted, the text
    // says 38; without the row the limit is 0.
    const { limitid = 0 } = Config('draw')?.[TEN] ?? {};
    this.counted.setCount(fLowTimes, limitid);
    this.rtSure.string = i18n(TEXTS.sure, addRtColor(String(limitid - fLowTimes), SHORT));
  }

  /** The light stops on what was drawn last. */
  private turn({ list = [] }: Activity.MsgDrawCardRsp): void {
    // An empty answer is ignored, and so is one that comes before the prizes are known.
    const last = list[list.length - 1];
    if (!last || !this.prizes.length) return;
    // Prizes are matched by id. One that is not in the pool gives -1, which is raised to 0 so that
    // the light still has a place to stop and the winnings are shown.
    const place = this.prizes.findIndex(({ id }) => id === last.id);
    this.ring.runTo(Math.max(0, place), PACE, () => showPrizes(list));
  }

  /**
   * Any number but 1 asks for the row of ten; the request names the row, not the number.
   */
  didClickDraw(times: number): void {
    if (isEndAct(this.ActId)) return;
    const id = times === 1 ? ONE : TEN;
    if (canAfford(getDrawCostById(id)) && !this.ring.isRunning) {
      kivra.Net.request(Proto_MAP.Activity.MsgDrawCardReq, { id });
    }
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXTS.rules);
  }
}

register(common_hatch_sys);
