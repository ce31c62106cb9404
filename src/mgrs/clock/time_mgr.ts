import { Listening } from '../../core/component/listening';
import { isTimeStampEffective } from '../../helpers/time';
import { getMainSys } from '../../helpers/ways/navigation';
import { Every } from './every';
import { checkAllowedHours, countPlayTime } from './play_limit';
import { type Watch, watches } from './watches';

const NEW_FUNCTIONS = 1;
/** Seconds between two looks at what time has brought: nobody sees the difference. */
const LOOK = 0.2;

/** The server's clock, and whatever happens because time goes by. */
export class time_mgr extends Listening {
  /** Server time in seconds; unset until the first heartbeat is answered. */
  private time: number | undefined;
  private isStopped = false;
  /** Seconds since the last look. */
  private waited = 0;
  private areButtonsDue = false;
  private readonly newFunctions = new Every(0.3);
  private readonly freeDraw = new Every(1);
  private readonly watches = watches();

  override onLoad(): void {
    globalThis.TimeGames = 0;
    this.addStateLister(({ servtime }) => {
      this.time = servtime;
    }, 'MsgTickRsp');
  }

  getServTimes(): number | undefined {
    return this.time;
  }

  /** The player has touched something. */
  resetOptionTimeCount(): void {
    globalThis.OptionTime = 0;
  }

  _checkGameTimeLimit(): boolean {
    return checkAllowedHours();
  }

  stop(): void {
    this.isStopped = true;
  }

  resume(): void {
    this.isStopped = false;
  }

  override update(dt: number): void {
    if (this.time !== undefined) this.time += dt;
    this.waited += dt;
    if (this.waited >= LOOK) this.look();
    else if (this.areButtonsDue) this.openButtons();
  }

  private look(): void {
    const passed = this.waited;
    this.waited = 0;
    globalThis.TimeGames += passed;
    globalThis.OptionTime += passed;
    countPlayTime(passed);
    if (this.isStopped) return;
    this.openButtons();
    this.runEvents(passed);
  }

  /** The main screen looks at a few of its buttons in every frame, until it has seen all. */
  private openButtons(): void {
    const hasMain = !!kivra.ViewMgr.getUIByName('main_sys');
    this.areButtonsDue = hasMain && kivra.DataMgr.getDataInst('MainBtn').updateBtnOpen();
  }

  private runEvents(dt: number): void {
    this.refreshRole();
    if (this.newFunctions.isDue(dt) && !kivra.ViewMgr.getShowUINum()) {
      const driver = getMainSys()?.getMgrNodeJS(NEW_FUNCTIONS);
      if (driver) driver.timeNewFuncChange();
    }
    if (this.freeDraw.isDue(dt)) this.checkFreeDraw();
    if (BtnToCd) globalThis.BtnToCd = coolDown(BtnToCd, dt);
    if (FriendCd) globalThis.FriendCd = coolDown(FriendCd, dt);
    for (const watch of this.watches) if (watch.every.isDue(dt)) follow(watch);
  }

  /** Money was paid, or the page was away: the role may have changed. */
  private refreshRole(): void {
    if (!RechargeSuccess) return;
    globalThis.RechargeSuccess = false;
    const { roleData } = kivra.NewStore.getData('roleInfo');
    if (roleData?.roleId) kivra.Net.request(Proto_MAP.Role.MsgRoleDataReq, { roleId: roleData.roleId });
  }

  private checkFreeDraw(): void {
    const { drawCD } = kivra.NewStore.getData('DrawCardInfo');
    if (!drawCD || FreeDraw || isTimeStampEffective(drawCD)) return;
    globalThis.FreeDraw = true;
    kivra.NewStore.triggerDesignListener('DrawCardTime');
  }
}

function coolDown(seconds: number, dt: number): number | null {
  return seconds > dt ? seconds - dt : null;
}

function follow({ flag, event, holds }: Watch): void {
  const now = holds();
  if (now === undefined || now === globalThis[flag]) return;
  globalThis[flag] = now;
  kivra.NewStore.triggerDesignListener(event);
}
