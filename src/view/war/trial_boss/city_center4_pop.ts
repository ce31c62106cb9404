/*
 * Shows a boss with his team and what beating him brings, then starts the fight. It opens with one
 * of two kinds of data: a ready challenge from the caller, or a training level that is looked up
 * in the tables. Both end in `show`, which fills the popup and keeps the gains. On a tap,
 * `challenge` decides whether the caller or this popup asks for the battle.
 */
import { COUNTER } from '../../../../content/names';
import type { Pair } from '../../../../content/tables/forms';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { getBossInfo } from '../../../helpers/data';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { boolEnoughCount } from '../../../helpers/things/counts';
import { paintingAt } from '../../../helpers/things/figures';
import { getRewardItemData, type RewardEntry } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { city_warhorse_unit } from './city_warhorse_unit';

/** Somebody to fight, for whoever opens this. */
interface Challenge {
  /** robotpool row. */
  robotid: number;
  /** What a victory brings. */
  list: readonly RewardEntry<number>[];
  /** Asks for the battle against whom it names. */
  click(name: string): void;
}

/** The boss of a training level. */
interface HorsePass {
  /** horsepass row. */
  bossLv: number;
  /** He has been beaten, so he can be swept. */
  trainWin?: boolean;
}

/** Place of the boss in his team. */
const BOSS = 4;

/** A boss with his men, before the player fights him. */
export class city_center4_pop extends view_base {
  txtName!: Label;
  spBoss!: Sprite;
  /** Who stands around him. */
  spMen!: Sprite[];
  vexaScoll!: ScrollView<city_warhorse_unit>;
  ndReward!: item_row;
  ndSaoBtn!: Node;
  /**
   * Set only when the caller brings his own way to ask for the battle.
   */
  private challenge: Challenge | undefined;
  private gains: readonly RewardEntry<number>[] = [];

  override initData(data: Challenge | HorsePass): void {
    if ('robotid' in data) {
      this.challenge = data;
      this.show(data.robotid, data.list, getBossInfo(data.robotid) ?? {});
    } else {
      // A level without a row gives pool 0 and reward 0, and no name.
      const { robotid = 0, winreward = 0, robotname, quality } = Config('horsepass')?.[data.bossLv] ?? {};
      this.show(robotid, getRewardItemData(winreward, false), { name: robotname, quality });
    }
    // Only a training level that was won before can be swept, never a challenge.
    this.ndSaoBtn.active = 'bossLv' in data && !!data.trainWin;
  }

  private show(pool: number, gains: readonly RewardEntry<number>[], boss: Parameters<typeof setTxtItemColor>[1]): void {
    const team = Config('robotpool')?.[pool]?.robotid ?? [];
    this.gains = gains;
    this.vexaScoll.showItem(team);
    this.ndReward.setItems(gains);
    setTxtItemColor(this.txtName, boss);
    this.showFigure(this.spBoss, team[BOSS]);
    // The men close up over the boss's gap: the man from place 5 of the team goes to the fifth
    // sprite, `spMen[4]`.
    const men = team.filter((_, place) => place !== BOSS);
    // Goes through the sprites, not the men, so that a sprite with nobody to show is hidden.
    this.spMen.forEach((sprite, place) => {
      this.showFigure(sprite, men[place]);
    });
  }

  /**
   * Each member is a pair whose second value is the `robot` row. A missing member counts as row 0,
   * and without a picture the sprite is hidden.
   */
  private showFigure(sprite: Sprite, [, robot = 0]: Pair | [] = []): void {
    const picture = paintingAt(Config('robot')?.[robot]?.image);
    sprite.node.active = !!picture;
    if (picture) this.autoSetSprite(sprite, picture);
  }

  didClickPkBtn(): void {
    if (isBattleOpen()) return;
    const name = this.txtName.string;
    if (this.challenge) this.challenge.click(name);
    else if (boolEnoughCount(COUNTER.horses, true)) {
      // Hands over a copy, so the popup keeps its own list of gains.
      askForBattle({ name, gains: [...this.gains] }, Proto_MAP.TrainHorses.MsgTrainBattleReq);
    }
  }

  didClickSaoBtn(): void {
    // Sweeping draws on the same count as fighting, but asks the server directly, with no battle
    // to open.
    if (boolEnoughCount(COUNTER.horses, true)) kivra.Net.request(Proto_MAP.TrainHorses.MsgTrainMopUpReq);
  }
}

register(city_center4_pop);
