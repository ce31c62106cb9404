import type { Activity, Slices } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type RichText, register } from '../../../engine';
import { GOLD } from '../../../global/currency';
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
const [ONE, TEN, FULL, PRIZE] = [1, 2, 3, 5];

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

  private sets(): WishSets {
    const sets: WishSets = [];
    for (const rule of this.rulesOf(PRIZE)) {
      const [, quality, type, , rate] = rule.cond.map(Number);
      const prize = prizeIn(rule);
      if (!prize) continue;
      sets[quality - 1] ??= [];
      sets[quality - 1][type - 1] ??= [];
      sets[quality - 1][type - 1].push({ ...prize, rate });
    }
    return sets;
  }

  private show(): void {
    this.buttons.setPrices(...[ONE, TEN].map(kind => ({ id: GOLD, count: this.numberOf(kind) })));
    const sets = this.sets();
    const { rwdOptional = [] } = this.state;
    const prizes = rwdOptional.flatMap(({ quality = 1, type = 1 }) => sets[quality - 1]?.[type - 1] ?? []);
    this.svPrizes.showItem(prizes);
    const { name = '', quality = 1 } = Config('item')?.[prizes[0]?.id] ?? {};
    const great = nameOnSilk(name, quality);
    this.rtGreat.string = name && i18n(TEXTS.great, great, great);
    this.showLuck();
  }

  private showLuck(): void {
    const { lucknum = 0 } = this.state;
    const goal = Number(this.rulesOf(FULL)[0]?.cond[2] ?? 0);
    this.luck.setProgress(goal && lucknum / goal, goal ? `${lucknum}/${goal}` : '');
  }

  private showDrawn({ rewardList = [] }: Activity.MsgUpdataOptionalRsp): void {
    if (rewardList.length) kivra.ViewMgr.showRewardGet(rewardList);
    this.showLuck();
  }

  didClickDraw(times: number): void {
    if (isEndAct(this.ActId)) return;
    if (itemEnough({ id: GOLD, count: this.numberOf(times === 1 ? ONE : TEN) })) {
      kivra.Net.request(Proto_MAP.Activity.MsgDrawOptionalRwdReq, { times });
    } else tell(TEXTS.tooPoor);
  }

  didClickChoose(): void {
    if (!isEndAct(this.ActId)) kivra.ViewMgr.showUI('monthmid_turnsel_sys', null, 0, { reward: this.sets() });
  }
}

register(monthmid_turntable_sys);
