import { type Label, type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { setLevelColor } from '../../../helpers/texts/colors';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getCountDownByTimeStamp, getTimeDownStrAtSecond, getTimeToChinese } from '../../../helpers/time';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { PatrolTask } from './tasks';

const TEXT = { level: 1001391, busy: 1001480, done: 1001481 };

const state = () => kivra.NewStore.getData('CruiseTaskInfo');

/** A task of the patrol: what it asks for, takes and brings. */
export class global_post2_sys extends view_base {
  txtTitle!: Label;
  spHorse!: Sprite;
  txtLimit!: Label;
  txtDuration!: Label;
  txtTask!: Label;
  rewards!: item_row;
  ndAccept!: Node;
  ndGet!: Node;
  txtTime!: Label;
  private task!: PatrolTask;

  override initData(task: PatrolTask): void {
    this.task = task;
    const { title = '', model, limit = 0, expired = 0, task: words = '', reward } = task;
    this.txtTitle.string = title;
    this.autoSetSprite(this.spHorse, `art/horse/${model}`);
    setLevelColor(limit, this.txtLimit);
    this.txtDuration.string = getTimeToChinese(expired, false, true);
    this.txtTask.string = words;
    this.rewards.setItems(getItemDataAtStr(reward));
    this.followState(() => this.close(), 'MsgCruiseTaskInfoRsp', 'MsgDCTaskInfoRsp');
    this.showState();
  }

  private get running() {
    return state().list?.find(({ id }) => id === this.task.id);
  }

  private showState(): void {
    const { running } = this;
    const left = getCountDownByTimeStamp(running?.expired);
    this.ndAccept.active = !running;
    this.ndGet.active = !!running && !left;
    this.txtTime.string = left ? getTimeDownStrAtSecond(left) : '';
  }

  override update(dt: number): void {
    super.update(dt);
    this.showState();
  }

  didClickTask(): void {
    const { id, limit = 0 } = this.task;
    const { list = [], dctask = [] } = state();
    const { level = 0 } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    if (level < limit) tell(TEXT.level, Config('cardlevel')?.[limit]?.name ?? '');
    else if (list.some(other => other.expired && other.id !== id)) tell(TEXT.busy);
    else if (dctask.includes(id)) tell(TEXT.done);
    else kivra.Net.request(Proto_MAP.Cruise.MsgCruiseAcceptTaskReq, { id });
  }

  didClickGet(): void {
    kivra.Net.request(Proto_MAP.Cruise.MsgCruiseGetRwdReq);
  }
}

register(global_post2_sys);
