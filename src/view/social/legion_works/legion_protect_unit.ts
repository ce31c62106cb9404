/*
 * Shows one guard with health and rewards, and starts the fight against him. The list passes a
 * guard in through initData, which keeps him for the rewards and the later click. While he rests,
 * a countdown stands in place of the button, and its end brings the button back without new data.
 */
import type { Common } from '../../../../content/made/messages';
import { COUNTER, SETTING } from '../../../../content/names';
import { levelText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { getSmallItemPath } from '../../../core/pictures/picture_paths';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getValueColor } from '../../../helpers/texts/colors';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { isTimeStampEffective } from '../../../helpers/time';
import type { countdown } from '../../../kit/controls/countdown';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { askForBattle, hasTries, isBattleOpen } from '../../main/battle/launch';
import { type Guard, healthOf } from './guards';

const REST = 1001219;

/** A guard with his treasure. */
export class legion_protect_unit extends BaseComponent {
  spGuard!: Sprite;
  lbName!: Label;
  lbLevel!: Label;
  health!: progress_bar;
  /** Of as many things as a guard has at most. */
  spRewards!: Sprite[];
  lbRewards!: Label[];
  ndFight!: Node;
  ndRest!: Node;
  lbRest!: Label;
  rest!: countdown;
  private guard!: Guard;

  initData(index: number, guard: Guard): void {
    const { type, lv, cfgProtect, cdData } = guard;
    // Set first, since the rewards are read from this field.
    this.guard = guard;
    this.autoSetSprite(this.spGuard, `art/scene/guard-${type}`);
    this.lbName.string = cfgProtect?.name ?? '';
    // The colour goes by the place in the list, not by the type; it is what follows the colon in
    // the setting's entry.
    this.lbName.node.color = getValueColor(setting(SETTING.guardColors, [])[index]?.split(':')[1]).bright ?? '';
    this.lbLevel.string = levelText(lv);
    const health = healthOf(guard);
    // The bar wants a share of 1: a stored health of 6400 becomes 64, thus 0.64 and the text 64%.
    // A beaten guard gets no text.
    this.health.setProgress(health / 100, health ? `${health}%` : '');
    this.showRewards();
    this.lbRest.string = i18n(REST);
    // The state is set outright before the countdown starts, so a row filled anew does not keep
    // the rest of its former guard.
    this.showRest(isTimeStampEffective(cdData?.expired));
    this.rest.countTo(cdData?.expired ?? 0, () => this.showRest(false));
  }

  private get rewards(): Common.Reward[] {
    return getItemDataAtStr(this.guard.cfgProtect?.reward, false);
  }

  private showRewards(): void {
    const { rewards } = this;
    // Goes through the labels rather than the rewards, so that places without a reward are emptied
    // and their pictures hidden.
    this.lbRewards.forEach((label, place) => {
      const reward = rewards[place];
      const name = reward && Config('item')?.[reward.id]?.name;
      label.string = reward ? `${name} ${formatNumToBig(reward.count)}` : '';
      this.spRewards[place].node.active = !!reward;
      if (reward) this.autoSetSprite(this.spRewards[place], getSmallItemPath(reward.id), undefined, false, true);
    });
  }

  private showRest(rests: boolean): void {
    this.ndFight.active = !rests;
    this.ndRest.active = rests;
  }

  didClickFight(): void {
    // Nothing is asked while a battle is open or when no try is left for today.
    if (isBattleOpen() || !hasTries(getOneTypeCount(COUNTER.guards)?.today)) return;
    const name = `${this.lbName.string} ${this.lbLevel.string}`;
    // The request goes along with its data, and the rewards shown in the row are also the gains
    // named for the battle.
    askForBattle({ name, gains: this.rewards }, Proto_MAP.Alliance.MsgProtectFightReq, { id: this.guard.type });
  }
}

register(legion_protect_unit);
