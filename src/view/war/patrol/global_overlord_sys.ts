/*
 * Shows the ladder of overlords and starts the fight with the chosen one. `show` runs at opening
 * and after news of a battle, the patrol or the generals; it works out who is next, fills the
 * steps and chooses him. A tap on a step calls `choose` on this view, which refills the stage, and
 * the handlers for battle and reward read the row of whoever is chosen then.
 */
import type { CruisebossRow } from '../../../../content/tables/war/war.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getColorCfg, setQualityColor } from '../../../helpers/texts/colors';
import { paintingAt } from '../../../helpers/things/figures';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { global_overlord_unit } from './global_overlord_unit';
import { overlords } from './tasks';

const TEXT = { rules: 1001475, tooFar: 1001476, reward: 1001329 };

/** Row of `color` for soldiers, whose quality is the lowest. */
const SOLDIER_COLOR = 8;
/** Steps in sight before the chosen one. */
const BEFORE = 3;

/** The overlords, one after the other: who has beaten one may fight the next. */
export class global_overlord_sys extends view_base {
  svSteps!: ScrollView<global_overlord_unit>;
  /** By the entries of a row of `robotpool`. */
  figures!: Sprite[];
  names!: Label[];
  txtName!: Label;
  rtWords!: RichText;
  ndBattle!: Node;
  txtHint!: Label;
  /** Number of the overlord who is looked at. */
  chosen = 0;
  /**
   * One above the last overlord beaten. After the last of the ladder it points past the end.
   */
  private nowBoss = 1;

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgGeneralUpdate', 'MsgBossBattleRsp', 'MsgCruiseInfoRsp');
    this.show();
  }

  private show(): void {
    const all = overlords();
    this.nowBoss = (kivra.NewStore.getData('CruiseInfo').bossLv ?? 0) + 1;
    const { nowBoss } = this;
    // Once all are beaten, the last one is shown, since there is no row for the next.
    const chosen = Math.min(nowBoss, all.length);
    const rows = all.map(({ id }) => ({ id, nowBoss, ladder: this }));
    // Step `id` is taken to lie at index `id - 1`: for 13 the list begins at index 9, with three
    // steps before the chosen one. For 2 the sum is -2, and `Math.max` keeps it at the start.
    this.svSteps.showItem(rows, Math.max(0, chosen - 1 - BEFORE));
    this.choose(chosen);
  }

  private get row(): CruisebossRow {
    return Config('cruiseboss')![this.chosen];
  }

  choose(id: number): void {
    // Set before `row` is read, because `row` looks up this number. The steps also compare it with
    // their own to move the light.
    this.chosen = id;
    const { name = '', describe = '', robotid = 0 } = this.row;
    this.txtName.string = name;
    this.rtWords.string = describe;
    const team = Config('robotpool')?.[robotid]?.robotid ?? [];
    this.figures.forEach((figure, place) => {
      // The second value of a team entry is the key in `robot`. A place without a fighter gets an
      // empty name and no painting, so nothing of the former team remains.
      const { image, name: who = '', quality = 1 } = Config('robot')?.[team[place]?.[1]] ?? {};
      this.autoSetSprite(figure, paintingAt(image) ?? '');
      this.names[place].string = who;
      if (quality > 1) setQualityColor(this.names[place], quality);
      else getColorCfg(this.names[place], SOLDIER_COLOR);
    });
    // With 12 beaten, 13 and all below can be fought; 14 shows the hint.
    const isInReach = id <= this.nowBoss;
    this.ndBattle.active = isInReach;
    this.txtHint.string = isInReach ? '' : i18n(TEXT.tooFar);
  }

  didClickBattle(): void {
    if (isBattleOpen()) return;
    const { id: lv, name, reward } = this.row;
    // An overlord beaten before is fought without gains: with 13 next, 12 gives null.
    const gains = lv < this.nowBoss ? null : getItemDataAtStr(reward, false);
    askForBattle({ name, gains }, Proto_MAP.Cruise.MsgBossBattleReq, { lv });
  }

  /**
   * Shows the reward of the chosen overlord, even if he is beaten or out of reach.
   */
  didClickReward(): void {
    const reward = getItemDataAtStr(this.row.reward);
    kivra.ViewMgr.showUI('weapon_pass_sys', null, 0, { reward, txtNameId: TEXT.reward });
  }

  didClickRuleBtn(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(global_overlord_sys);
