import {
  call,
  delay,
  easeIn,
  fadeIn,
  fadeOut,
  moveTo,
  type Node,
  register,
  repeat,
  scaleTo,
  sequence,
} from '../../../engine';
import { lastStage } from '../../../helpers/ways/stages';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { isHudCovered } from '../hud/hud_cover';
import type { battle_scene_sys } from './battle_scene_sys';

const [BATTLE, CITY, TALK] = ['battle_scene_sys', 'city_scene_sys', 'plot_sys'] as const;

/** The banner unfolds, blinks and goes. */
const BANNER = { seconds: 0.2, blink: 0.1, times: 4 };
/** Until the enemies stand. */
const ARRIVAL_SECONDS = 0.8;
const CHARGE_SECONDS = 0.3;
const CHECK_SECONDS = 0.1;
const CURTAIN_SECONDS = 0.5;
/** The longest that it stays shut. */
const PATIENCE = 8;
/** Whoever has tapped through the talk taps on for a moment: nothing of the main screen is to open by that. */
const LAST_TAPS_SECONDS = 1.2;
/** The fighters behind it still get their pictures. */
const DRESSING_SECONDS = 0.2;

/** Announces a battle of the campaign on the idle stage, and draws the curtain behind which the battle view opens. */
export class battle_load_sys extends view_base {
  ndEmemyCome!: Node;
  ndBlack!: Node;

  override initWidget(): void {
    // it is there when the curtain closes
    kivra.ResMgr.loadPref(BATTLE, (_error, view) => view?.destroy());
    const isWatched = !kivra.ViewMgr.isUIExit(CITY) && !isHudCovered();
    if (isWatched) {
      this.announce();
      return;
    }
    // who is busy elsewhere must not be disturbed
    this.node.opacity = 0;
    this.node.parent!.swallowsTouches = false;
    this.bringEnemies();
  }

  private get stage() {
    return kivra.SceneMgr.getCurScene();
  }

  private announce(): void {
    const { seconds, blink, times } = BANNER;
    const bring = call(() => this.bringEnemies());
    const blinks = repeat(sequence(fadeOut(blink), fadeIn(blink)), times);
    this.ndEmemyCome.runAction(sequence(scaleTo(seconds, 1, 1), blinks, fadeOut(blink), bring));
  }

  private bringEnemies(): void {
    this.stage?._addEnemy();
    this.scheduleOnce(this.talk, ARRIVAL_SECONDS);
  }

  private talk(): void {
    const lines = Config('mainpass')?.[lastStage() + 1]?.startlines;
    if (!lines?.length) {
      this.charge();
      return;
    }
    this.stage?.stopMove();
    kivra.ViewMgr.showUI(TALK, null, 0, lines, false, true);
    this.schedule(this.awaitSilence, CHECK_SECONDS);
  }

  /** However the talk has ended, and also if it never came. */
  private awaitSilence(): void {
    if (kivra.ViewMgr.isUIExit(TALK)) return;
    this.unschedule(this.awaitSilence);
    this.charge();
  }

  private charge(): void {
    this.stage?._fightMove();
    this.scheduleOnce(this.drawCurtain, CHARGE_SECONDS);
  }

  private drawCurtain(): void {
    const { ndBlack } = this;
    ndBlack.active = true;
    ndBlack.x = ndBlack.width;
    const shut = call(() => {
      this.stage?._showBattleScene();
      this.schedule(this.awaitBattle, CHECK_SECONDS);
      this.scheduleOnce(this.openCurtain, PATIENCE);
    });
    ndBlack.runAction(sequence(moveTo(CURTAIN_SECONDS, 0, 0, easeIn(2)), shut));
  }

  private get battle(): battle_scene_sys | null {
    return kivra.ViewMgr.getUIJsByName(BATTLE);
  }

  private awaitBattle(): void {
    if (this.battle?._parEnd) this.openCurtain();
    // it could not be loaded
    else if (!kivra.ViewMgr.isUIExit(BATTLE)) this.close();
  }

  private openCurtain(): void {
    this.unscheduleAll();
    this.stage?._recoverMyPos();
    const { ndBlack } = this;
    const begin = call(() => {
      this.battle?._setBlackEnd();
      this.scheduleOnce(() => this.close(), LAST_TAPS_SECONDS);
    });
    const open = moveTo(CURTAIN_SECONDS, -ndBlack.width, 0, easeIn(2));
    ndBlack.runAction(sequence(delay(DRESSING_SECONDS), open, begin));
  }
}

register(battle_load_sys);
