import { Component, type Edit, type Label, prefab } from '../../engine';
import { Panel } from '../panel';
import { look } from '../text';
import type { count_picker } from './count_picker';
import { Counter, CountRow } from './counter';

export class controls_sheet extends Component {
  lbCount!: Label;
  counter!: count_picker;
  field!: Edit;

  override onLoad(): void {
    this.counter.setCount(5, 30);
    this.field.string = '2';
    this.didCount(5);
  }

  didCount(count: number): void {
    this.lbCount.string = `共${count}个`;
  }
}

export const title = '选择';

export default prefab(controls_sheet, ui => (
  <node left={0} right={0} top={0} bottom={0}>
    <Panel heading="数量" height={330} top={16}>
      <Counter bind={ui.counter} changed={ui.didCount} y={50} />
      <label bind={ui.lbCount} y={-20} {...look.note} />
      <CountRow field={ui.field} less={{}} more={{}} y={-90} />
    </Panel>
  </node>
));
