import { DAY, HOUR, MINUTE } from '../../../content/rules/time';
import { getRealNameTipsData } from '../../helpers/play_time';
import { getCurDate } from '../../helpers/time';

const THREE_HOURS = 3;
/** Places among the texts that the host page supplies. */
const TIPS = { threeHours: 20, otherHours: 21, notNow: 23, comeBack: 24 };

const text = (place: number) => globalThis.RealNameTips?.[place] ?? '';

/** The only way out of the notice leads back to the login screen. */
function endPlay(str: string): void {
  kivra.ViewMgr.showRealNamePop({ ...getRealNameTipsData(), str, surecall: () => kivra.Game.reconnect() });
}

/** Whether a minor may play at this hour; tells the player when not. */
export function checkAllowedHours(): boolean {
  const window = GameLimit?.TimeLimit;
  if (!window) return true;
  const now = getCurDate();
  const second = now.getHours() * HOUR + now.getMinutes() * MINUTE + now.getSeconds();
  if (second > window.start && second < window.ended) return true;
  endPlay(text(TIPS.notNow));
  return false;
}

/** Counts a minor's play time down. The game ends on the main screen, never in the middle of something. */
export function countPlayTime(dt: number): void {
  if (!GameLimit || !RoleId) return;
  const onMainScreen = kivra.ViewMgr.topUI()?.name === 'main_sys';
  if (GameLimit.GameTime >= 0 && GameLimit.GameTime < DAY) {
    GameLimit.GameTime = Math.max(0, GameLimit.GameTime - dt);
    if (GameLimit.GameTime === 0) {
      const played = GameLimit.TimeLength === THREE_HOURS ? TIPS.threeHours : TIPS.otherHours;
      if (onMainScreen) endPlay(text(played) + text(TIPS.comeBack));
      return;
    }
  }
  if (onMainScreen) checkAllowedHours();
}
