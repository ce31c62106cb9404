import { ACTIVITY } from '../../../../content/names';
import { endlessDay, endlessTrial } from '../../../../content/rules/activities/endless_trial';
import { type Label, type Node, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { isEndAct } from '../../../helpers/ways/gates';
import { flyUp } from '../../../kit/fly_up';
import type { row_grid } from '../../../kit/row_grid';
import { ruleOf } from '../../../mgrs/data/active/rules';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { Climber, endless_trial_unit } from './endless_trial_unit';

const TEXTS = { floor: 1002866, fallen: 1002861, begin: 1002859, sweep: 1002860 };
const PLACES = [1, 2, 3, 4, 5, 6];
const PERCENT = 100;
/** Where 继续挑战 stands beside 扫荡, and alone. */
const [BESIDE, ALONE] = [134, 0];
/** Over the plate with the floor. */
const RISE = [0, 76] as const;

/** The next floor, and who is left to fight for it. */
export class endless_change_unit extends view_base {
  lbFloor!: Label;
  /** Says by how much a sweep has raised it. */
  lbRise!: Label;
  lbFallen!: Label;
  heroes!: row_grid<endless_trial_unit>;
  /** Before the first fight of a day. */
  ndFirst!: Node;
  ndSweep!: Node;
  ndGoOn!: Node;
  ndCleared!: Node;
  private floor = Number.POSITIVE_INFINITY;

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgEndLessInfoRsp', 'MsgUpdataEndLessRsp', 'UpdateActData');
    this.show();
  }

  private get state() {
    return kivra.NewStore.getData('EndLess');
  }

  /** Hit points of all who climb, now and at their best. */
  private get health() {
    const { selfList = [] } = this.state;
    const sum = (index: number) => selfList.reduce((all, { info = [] }) => all + (info[index] ?? 0), 0);
    return { now: sum(1), most: sum(2) };
  }

  private get canSweep(): boolean {
    const { passLv = 0, count = 0 } = this.state;
    const { from = Number.POSITIVE_INFINITY, percent = 0, after = 0 } = ruleOf(ACTIVITY.endlessDay, endlessDay.sweep);
    const { now, most } = this.health;
    return from <= passLv && after <= count && (PERCENT * now) / most > percent;
  }

  private show(): void {
    const { passLv = 0, dailyStatus } = this.state;
    const { floor: top = Number.POSITIVE_INFINITY } = ruleOf(ACTIVITY.endlessTrial, endlessTrial.top);
    const isCleared = top <= passLv;
    const isStanding = this.health.now > 0;
    const goesOn = !isCleared && isStanding && !dailyStatus;
    this.lbFloor.string = i18n(TEXTS.floor, passLv);
    if (passLv > this.floor) flyUp(this.lbRise, `${passLv - this.floor}层`, RISE, { stay: 1 });
    this.floor = passLv;
    this.lbFallen.string = isCleared || isStanding ? '' : i18n(TEXTS.fallen, passLv);
    this.ndCleared.active = isCleared;
    this.ndFirst.active = !isCleared && isStanding && !!dailyStatus;
    this.ndGoOn.active = goesOn;
    this.ndSweep.active = goesOn && this.canSweep;
    this.ndGoOn.x = this.ndSweep.active ? BESIDE : ALONE;
    this.showHeroes();
  }

  private showHeroes(): void {
    const { ownGroup, selfList = [] } = this.state;
    const climbers = PLACES.map((pos): Partial<Climber> => {
      const hero = dataOf(ownGroup, 'pos', pos);
      const [, nowHp = 0, maxHp = 1] = selfList.find(({ info }) => info?.[0] === pos)?.info ?? [];
      return hero ? { name: hero.name, imageId: hero.imageId, nowHp, maxHp } : {};
    });
    this.heroes.showItem(climbers);
  }

  // ---- buttons

  didClickHeroes(): void {
    if (isEndAct(ACTIVITY.endlessDay)) return;
    kivra.ViewMgr.closeAllUI();
    kivra.NewStore.triggerDesignListener('OpenCardView');
  }

  didClickAttack(): void {
    if (isEndAct(ACTIVITY.endlessDay)) return;
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXTS.begin),
      oneButton: true,
      sureCallback: () => this.didClickGoOn(),
    });
  }

  didClickGoOn(): void {
    if (isEndAct(ACTIVITY.endlessDay)) return;
    if (!this.canSweep) {
      this.fight(false);
      return;
    }
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXTS.sweep),
      sureCallback: () => this.sweep(),
      cancelCallback: () => this.fight(true),
    });
  }

  didClickSweep(): void {
    if (!isEndAct(ACTIVITY.endlessDay)) this.sweep();
  }

  private sweep(): void {
    kivra.Net.request(Proto_MAP.Activity.MsgEndLessSkipOffReq);
  }

  private fight(result: boolean): void {
    if (!isBattleOpen()) askForBattle({}, Proto_MAP.Activity.MsgEndLessBattleReq, { result });
  }
}

register(endless_change_unit);
