/*
 * Shows tabs, counters, check boxes and countdowns together, filled with sample values. The prefab
 * binds each control to a field of `controls_sheet`, whose `onLoad` sets their first state; from
 * then on the counter reports through `didCount`, which rewrites the line below it.
 */
import { Component, type Edit, type Label, prefab } from '../../engine';
import { getServTime } from '../../helpers/time';
import { full } from '../full';
import { Empty, Locked } from '../gaps';
import { Panel } from '../panel';
import type { tab_bar } from '../tab_bar';
import { Filter, TabStrip } from '../tabs';
import { look } from '../text';
import { CheckBox } from './check';
import type { check_box } from './check_box';
import type { count_picker } from './count_picker';
import type { countdown } from './countdown';
import { Counter, CountRow } from './counter';
import { Countdown, TimeRibbon } from './time';

export class controls_sheet extends Component {
  lbCount!: Label;
  counter!: count_picker;
  field!: Edit;
  strip!: tab_bar;
  filter!: tab_bar;
  boxes!: check_box[];
  times!: countdown[];

  override onLoad(): void {
    this.counter.setCount(5, 30);
    // This row has no `count_picker` behind it and its buttons get empty options, so the number
    // stays until someone types another.
    this.field.string = '2';
    // `setCount` does not call `changed`, so the label is written by hand for the same 5.
    this.didCount(5);
    this.strip.choose(2);
    this.filter.choose(0);
    this.boxes[0].isOn = true;
    this.times.forEach((time, i) => {
      // The ends lie 60, 2,400 and 96,000 seconds ahead: a minute, 40 minutes, and 1 day 2 hours
      // 40 minutes, so that the ribbon has days to show.
      time.countTo(getServTime() + 60 * 40 ** i);
    });
  }

  didCount(count: number): void {
    this.lbCount.string = `共${count}个`;
  }

  /**
   * Both rows of tabs take this as their `choose` option; nothing else on the sheet depends on the
   * chosen tab.
   */
  didChoose(): void {}
}

export const title = '选择';

export default prefab(controls_sheet, ui => (
  <node {...full}>
    <TabStrip
      bind={ui.strip}
      tabs={['成员', '建设', '加成', '守护', '军团战', '商店', '排行', '日志']}
      choose={ui.didChoose}
      left={12}
      top={16}
    />
    <node frame="panel-lacquer" width={696} height={110} top={92}>
      <Filter bind={ui.filter} tabs={['全部', '猛将', '铁卫', '神射', '谋士']} choose={ui.didChoose} />
    </node>
    <Panel height={450} top={210}>
      <Counter bind={ui.counter} changed={ui.didCount} y={160} />
      <label bind={ui.lbCount} y={90} {...look.note} />
      <CountRow field={ui.field} less={{}} more={{}} y={20} />
      <CheckBox bind={ui.boxes[0]} text="跳过战斗" width={200} x={-160} y={-70} />
      <CheckBox bind={ui.boxes[1]} text="橙色" width={200} x={160} y={-70} />
      <Countdown bind={ui.times[0]} {...look.value} x={-240} y={-150} />
      <Countdown bind={ui.times[1]} inWords {...look.body} x={-60} y={-150} />
      <TimeRibbon bind={ui.times[2]} x={190} y={-150} />
    </Panel>
    <Empty picture="goose" text="暂无邮件" x={-190} top={670} size={0.9} />
    <node frame="row" width={340} height={200} x={180} top={740}>
      <Locked text="通关第20关开启" />
    </node>
  </node>
));
