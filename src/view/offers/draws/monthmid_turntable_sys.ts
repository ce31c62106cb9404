/*
 * Shows the sets that the player has chosen, and draws from them for gold. The rules are sorted
 * into sets by grade and type, and the choices in the store pick those that hang on the tree.
 * Choosing happens in a popup that gets all the sets; when new choices reach the store, the
 * followed messages repaint the page. A draw's reply shows its rewards and moves only the luck
 * bar.
 */
import type { Activity, Slices } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { wishes as rules } from '../../../../content/rules/activities/wishes';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { nameOnSilk } from '../../../helpers/texts/markup';
import { itemEnough } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';
import { draw_view, prizeIn } from './draw_view';
import type { monthmid_prize_unit, WishPrize } from './monthmid_prize_unit';

const TEXTS = { great: 1002748, tooPoor: 1001074 };

/** Sets of prizes, by grade and type; both begin with 1. */
export type WishSets = WishPrize[][][];

/** A tree of wishes: on it hang the sets of prizes that the player has chosen. */
export class monthmid_turntable_sys extends draw_view {
  svPrizes!: ScrollView<monthmid_prize_unit>;
  luck!: progress_bar;
  rtGreat!: RichText;
  buttons!: draw_buttons;
  override ActId = ACTIVITY.wishes;

  override initWidget(): void {
    this.followState(() => this.show(), 'UpdateActData', 'MsgOptionalInfoRsp');
    this.addStateLister(drawn => this.showDrawn(drawn), 'MsgUpdataOptionalRsp');
    this.show();
  }

  private get state(): Partial<Slices['OptionalDraw']> {
    return kivra.NewStore.getData('OptionalDraw');
  }

  /**
   * Built anew on each call. A rule of grade 2 and set 3 goes to sets[1][2], as both count from 1
   * in the rules and from 0 here.
   */
  private sets(): WishSets {
    const sets: WishSets = [];
    // The chance becomes the prize's rate, and what remains of the rule still holds the reward
    // that prizeIn reads.
    for (const { grade, set, chance: rate, ...rule } of this.rulesOf(rules.prize)) {
      const prize = prizeIn(rule);
      // Rules whose reward yields no item are left out.
      if (!prize) continue;
      sets[grade - 1] ??= [];
      sets[grade - 1][set - 1] ??= [];
      sets[grade - 1][set - 1].push({ ...prize, rate });
    }
    return sets;
  }

  private show(): void {
    this.buttons.setPrices(this.goldFor(rules.one), this.goldFor(rules.ten));
    const sets = this.sets();
    const { rwdOptional = [] } = this.state;
    // Joins the chosen sets in the order of the stored choices. A choice without a matching set
    // adds nothing.
    const prizes = rwdOptional.flatMap(({ quality = 1, type = 1 }) => sets[quality - 1]?.[type - 1] ?? []);
    this.svPrizes.showItem(prizes);
    // The first prize shown is the one praised by name. With no prizes the name stays empty, and
    // so does the line.
    const { name = '', quality = 1 } = Config('item')?.[prizes[0]?.id] ?? {};
    const great = nameOnSilk(name, quality);
    this.rtGreat.string = name && i18n(TEXTS.great, great, great);
    this.showLuck();
  }

  private showLuck(): void {
    const { lucknum = 0 } = this.state;
    const { draws: goal = 0 } = this.ruleOf(rules.full);
    // Luck of 30 towards 120 fills a quarter. Without a goal the bar is empty and bears no text,
    // which also avoids dividing by 0.
    this.luck.setProgress(goal && lucknum / goal, goal ? `${lucknum}/${goal}` : '');
  }

  private showDrawn({ rewardList = [] }: Activity.MsgUpdataOptionalRsp): void {
    if (rewardList.length) kivra.ViewMgr.showRewardGet(rewardList);
    // The prizes on the tree do not change with a draw, so the list is left as it is.
    this.showLuck();
  }

  didClickDraw(times: number): void {
    if (isEndAct(this.ActId)) return;
    // Any number other than 1 is held against the price for ten. Too little gold brings a message
    // and no request.
    if (itemEnough(this.goldFor(times === 1 ? rules.one : rules.ten))) {
      kivra.Net.request(Proto_MAP.Activity.MsgDrawOptionalRwdReq, { times });
    } else tell(TEXTS.tooPoor);
  }

  didClickChoose(): void {
    // Passes the sets of all grades, not just the chosen ones, since the popup has to offer the
    // others.
    if (!isEndAct(this.ActId)) kivra.ViewMgr.showUI('monthmid_turnsel_sys', null, 0, { reward: this.sets() });
  }
}

register(monthmid_turntable_sys);
