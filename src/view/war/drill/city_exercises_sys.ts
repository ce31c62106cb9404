import type { Drill } from '../../../../content/made/messages';
import { COUNTER } from '../../../../content/names';
import { SWEEP } from '../../../../content/rules/drill_map';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { boolCountTimeEnough } from '../../../helpers/things/counts';
import { getRewardItemData, multiplied } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import type { common_count_unit } from '../../common/counts/common_count_unit';
import { view_base } from '../../view_base';
import type { city_exercises_unit } from './city_exercises_unit';

/** Rows of `i18n`. */
const TEXT = { hint: 1001400, rules: 1001402, tooFew: 1001392 };

/** Drills one after the other, and the map of the one that is under way. */
export class city_exercises_sys extends view_base {
  vexaScoll!: ScrollView<city_exercises_unit>;
  /** The map, over the list. */
  ndFight!: Node;
  txtNum!: common_count_unit;
  txtTips!: Label;
  private nowLevel: number | undefined;

  override initWidget(): void {
    this.txtTips.string = i18n(TEXT.hint);
    this.txtNum.setData({ id: COUNTER.drill, name: Config('globalcount')?.[COUNTER.drill]?.show ?? '' });
    this.showLevels();
    this.followState(() => this.showLevels(), 'MsgDrillInfoRsp');
    this.addStateLister(reply => this.showSweep(reply), 'MsgMopUpRsp');
    this.ndFight.active = !!ExerciseGroupId && !!kivra.NewStore.getData('DrillInfo').step;
    globalThis.ExerciseGroupId = null;
    kivra.Net.request(Proto_MAP.Drill.MsgDrillInfoReq);
  }

  private showLevels(): void {
    const { drill } = kivra.NewStore.getData('DrillInfo');
    if (drill === undefined || drill === this.nowLevel) return;
    this.nowLevel = drill;
    const levels = Object.values(Config('drillmopup') ?? {}).map(row => ({
      ...row,
      nowLevel: drill,
      clickFight: () => this.showMap(true),
      clickOneFight: (id: number) => this.sweep(id),
    }));
    this.vexaScoll.showItem(levels, Math.max(0, drill - 1));
  }

  private showMap(isShown: boolean): void {
    this.ndFight.active = isShown;
  }

  private sweep(id: number): void {
    if (!boolCountTimeEnough({ id: COUNTER.drill }, SWEEP)) tell(TEXT.tooFew);
    else kivra.Net.request(Proto_MAP.Drill.MsgDrillMopUpReq, { id });
  }

  private showSweep({ id, multiple }: Drill.MsgMopUpRsp): void {
    const gains = getRewardItemData(Config('drillmopup')?.[id]?.reward ?? 0, false);
    kivra.ViewMgr.showRewardGet(multiplied(gains, multiple));
  }

  didClickBack(): void {
    if (this.ndFight.active) this.showMap(false);
    else this.close();
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(city_exercises_sys);
