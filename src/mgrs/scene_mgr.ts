import { playerText } from '../../content/schema/player_text';
import { Component } from '../engine';
import type { ScriptOf } from '../global/view_names';
import { tell } from '../helpers/tell';

type MainScreen = ScriptOf<'main_sys'>;
type Stage = ScriptOf<'main_scene_sys'>;

const FRIEND_TIP_SECONDS = 0.5;
const NEW_FRIEND = 1001399;
/** Seconds away that are worth a reward. */
const SHORT_ABSENCE = 60;
const POLL_SECONDS = 0.05;
/** Step of the host page's own log: the main screen has opened. */
const MAIN_SCREEN_OPEN = 50;

/** Without these views there is no game. */
const notThere = () => kivra.Game.leaveLogin();

/** Brings a signed-in role into the game: the stage first, then the main screen over it. */
export class scene_mgr extends Component {
  private _curScene: Stage | undefined;
  private _mainViewJS: MainScreen | undefined;

  enterScene(): void {
    const opened = (stage: Stage) => {
      this._curScene = stage;
      this.showMainScreen();
      stage.addPartners();
      kivra.RPMgr.startCheck();
      if (!FirstLoadEnd) stage.land.whenDrawn(kivra.Game.thisLogin(() => this.awaitMainScreen()));
    };
    kivra.ViewMgr.showUI('main_scene_sys', opened);
    kivra.ViewMgr.ifFailed('main_scene_sys', notThere);
  }

  /** The idle stage; nothing before the first entry. */
  getCurScene(): Stage | undefined {
    return this._curScene;
  }

  /** The next entry makes a new main screen. */
  setMainViewNull(): void {
    this._mainViewJS = undefined;
  }

  private showMainScreen(): void {
    if (this._mainViewJS) {
      kivra.ViewMgr.hideUI('main_sys');
      return;
    }
    const opened = (view: MainScreen) => {
      this._mainViewJS = view;
      this.scheduleOnce(() => globalThis.addPointLog?.(MAIN_SCREEN_OPEN), 0.1);
    };
    kivra.ViewMgr.showUI('main_sys', opened, 0, undefined, true);
    kivra.ViewMgr.ifFailed('main_sys', notThere);
  }

  /** What still loads keeps touches away: until then the player sees that the game is not there yet. */
  private awaitMainScreen(): void {
    if (this._mainViewJS?.isWhole && !SHOWLOADCIRCLE) this.finishLoading();
    else
      this.scheduleOnce(
        kivra.Game.thisLogin(() => this.awaitMainScreen()),
        POLL_SECONDS,
      );
  }

  private finishLoading(): void {
    this.showAbsence();
    this.addNewFreindTips();
    kivra.Game.loadFinish();
  }

  /** Offers what the stage has earned while the player was away. */
  showAbsence(): void {
    const { allLogout = 0, curOut = 0 } = kivra.NewStore.getData('offLineInfo');
    if (Math.max(allLogout, curOut) > SHORT_ABSENCE) kivra.ViewMgr.showUI('offline_sys');
  }

  /** Tells who has made friends with the player, one name after the other, each once. */
  addNewFreindTips(): void {
    const names = kivra.NewStore.getData('newFriend').list?.splice(0) ?? [];
    names.forEach((name, place) => {
      this.scheduleOnce(
        kivra.Game.thisLogin(() => tell(NEW_FRIEND, playerText(name))),
        (place + 1) * FRIEND_TIP_SECONDS,
      );
    });
  }
}
