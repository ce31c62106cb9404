/*
 * Lays out the main page of the order: a scene with the player's figure, a bar with level,
 * progress and two buttons, four tabs, and a panel with two lists in the same place. The first tab
 * belongs to the list of levels and the other three share the list of tasks; showTab in the class
 * switches between them. A line at the bottom holds the time left.
 */
import { prefab } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { Countdown } from '../../../kit/controls/time';
import { ProgressBar } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { RuleButton, WIDTH, Window } from '../../../kit/window';
import { actGeneral_sys } from './actGeneral_sys';
import level from './actGeneral_unit.prefab';
import task from './actGeneral2_unit.prefab';
import { NOBILITY } from './badges';

/**
 * The order is a contract with actGeneral_sys.ts, which works with tab numbers: 0 is levels, 1 to
 * 3 are the tasks of day, week and month.
 */
const TABS = ['等级奖励', '每日任务', '每周任务', '每月任务'];
/**
 * Runs parallel to TABS, one badge for each tab.
 */
const BADGES = [NOBILITY.levels, NOBILITY.daily, NOBILITY.weekly, NOBILITY.monthly];
/**
 * Given to both lists, so they cover each other exactly and only one may be active.
 */
const list = { width: 664, top: 12, bottom: 12, centerX: 0, spacing: 8 };

/**
 * Later nodes are drawn over earlier ones, so the figure stands between the procession and its
 * front. The side pictures are mirrored to continue the middle one at its edges. The task list
 * starts inactive, since levels are the first tab.
 */
export default prefab(actGeneral_sys, ui => (
  <Window view={ui} title="王侯晋升" corner={<RuleButton click={ui.didClickRule} />}>
    <node width={WIDTH} height={340} top={0} centerX={0}>
      {[-WIDTH, WIDTH].map(x => (
        <node frame="scene/procession-land" x={x} scale={[-1, 1]} />
      ))}
      <node frame="scene/procession" />
      <Figure sprite={ui.spOwn} size={0.4} x={-110} y={-92} />
      <node frame="scene/procession-front" />
      <RoundIcon icon="icon-shop" text="商店" width={72} height={72} right={22} top={14} click={ui.didClickShop} />
    </node>
    <node frame="panel-lacquer" width={716} height={100} top={326} centerX={0}>
      <node frame="order-token" left={10} bottom={4}>
        <label bind={ui.lbLevel} y={-16} {...look.scene} bold={900} fontSize={56} />
      </node>
      <ProgressBar bind={ui.progress} role="gold" width={236} height={40} left={150} centerY={0} />
      <TextButton
        role="silk"
        text="购买等级"
        width={152}
        height={72}
        right={162}
        centerY={0}
        click={ui.didClickBuyLevels}
      />
      <TextButton
        role="jade"
        text="解锁"
        bind={ui.btnUnlock}
        label={ui.lbUnlock}
        width={140}
        height={72}
        right={12}
        centerY={0}
        click={ui.didClickUnlock}
      />
    </node>
    <layout type="horizontal" bottom={26} centerX={0}>
      <label bind={ui.lbLeft} {...look.scene} />
      <Countdown bind={ui.time} inWords {...look.scene} />
    </layout>
    <TabBar bind={ui.tabs} tabs={TABS} badges={BADGES} choose={ui.showTab} left={14} top={448} />
    <Panel top={522} bottom={96} centerX={0}>
      <List bind={ui.svLevels} item={level} {...list} />
      <List bind={ui.svTasks} item={task} {...list} active={false} />
    </Panel>
  </Window>
));
