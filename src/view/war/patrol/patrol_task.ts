import { BaseComponent } from '../../../core/component/base_component';
import { call, forever, type Label, moveTo, type Node, register, sequence } from '../../../engine';
import { Act } from '../../../entities/acts';
import { i18n } from '../../../helpers/i18n';
import { figureOf } from '../../../helpers/things/figures';
import { getClockAtTimeStamp, getCountDownByTimeStamp, isTimeStampEffective } from '../../../helpers/time';
import { Config } from '../../../tables/config';
import type { fight_litpeomove_unit } from '../maps/fight_litpeomove_unit';
import { TASKS } from './tasks';

const TEXT = { none: 1002195, allDone: 1001628, reward: 1001482, choose: 1001534 };
/** From the middle of the road to where the hero turns, and the seconds from one end to the other. */
const [REACH, SECONDS] = [113, 5];
const [RIGHT, LEFT] = [2, 6];

/** The lead hero paces his road while a task runs; else he stands there, and it is told what comes next. */
export class patrol_task extends BaseComponent {
  ndPatrolling!: Node;
  ndWalker!: Node;
  txtTitle!: Label;
  txtTime!: Label;
  txtState!: Label;
  figure!: fight_litpeomove_unit;
  private isPatrolling: boolean | undefined;

  override onLoad(): void {
    const { id } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    this.figure.setData(figureOf(id) ?? 0);
    this.followState(() => this.show(), 'MsgCruiseTaskInfoRsp', 'MsgDCTaskInfoRsp');
    this.show();
  }

  private get task() {
    return kivra.NewStore.getData('CruiseTaskInfo').list?.[0];
  }

  private show(): void {
    const { task } = this;
    const isPatrolling = isTimeStampEffective(task?.expired);
    const { dctask = [] } = kivra.NewStore.getData('CruiseTaskInfo');
    const idle = task ? TEXT.reward : dctask.length >= TASKS ? TEXT.allDone : TEXT.choose;
    this.ndPatrolling.active = isPatrolling;
    this.txtTitle.string = task ? (Config('cruise')?.[task.id]?.title ?? '') : i18n(TEXT.none);
    this.txtState.string = isPatrolling ? '' : i18n(idle);
    if (isPatrolling !== this.isPatrolling) this.pace(isPatrolling);
    this.isPatrolling = isPatrolling;
  }

  private pace(isPatrolling: boolean): void {
    const { ndWalker, figure } = this;
    ndWalker.stopAllActions();
    ndWalker.x = -REACH;
    figure.setDirection(RIGHT);
    figure.act(isPatrolling ? Act.walk : Act.stand);
    if (!isPatrolling) return;
    const go = (x: number, turn: number) => [moveTo(SECONDS, x, ndWalker.y), call(() => figure.setDirection(turn))];
    ndWalker.runAction(forever(sequence(...go(REACH, LEFT), ...go(-REACH, RIGHT))));
  }

  override update(dt: number): void {
    super.update(dt);
    const { expired } = this.task ?? {};
    const left = getCountDownByTimeStamp(expired);
    this.txtTime.string = left ? getClockAtTimeStamp(expired) : '';
    if (!left && this.isPatrolling) this.show();
  }
}

register(patrol_task);
