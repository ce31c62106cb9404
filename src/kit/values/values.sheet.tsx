import { CURRENCY, ITEM } from '../../../content/names';
import { Component, prefab } from '../../engine';
import { full } from '../full';
import { Panel } from '../panel';
import type { cost_line } from '../things/cost_line';
import { Costs, NamedCosts } from '../things/costs';
import type { attribute_list } from './attribute_list';
import { Attributes } from './attributes';
import type { change_list } from './change_list';
import { Changes } from './changes';
import type { now_next } from './now_next';
import { NowNext } from './steps';

const MAIN = [
  { name: '攻击', value: 9862, gain: '+640' },
  { name: '生命', value: '7万', gain: '+1200' },
  { name: '物防', value: 3240 },
  { name: '法防', value: 2875 },
];
const SMALL = [
  { name: '命中', value: '118.00%' },
  { name: '闪避', value: '21.75%' },
  { name: '暴击', value: '32.50%' },
  { name: '抗暴', value: '18.00%' },
];

export class values_sheet extends Component {
  costs!: cost_line[];
  attributes!: attribute_list[];
  step!: now_next;
  changes!: change_list;

  override onLoad(): void {
    const [two, one, named] = this.costs;
    two.setCosts([
      { id: CURRENCY.coin, count: 40_000 },
      { id: ITEM.breakthroughPill, count: 36 },
    ]);
    one.setCosts([{ id: CURRENCY.gold, count: 999_999 }]);
    named.setCosts([
      { id: CURRENCY.coin, count: 40_000 },
      { id: ITEM.breakthroughPill, count: 36 },
    ]);
    const [plates, plain] = this.attributes;
    plates.setAttributes(MAIN);
    plain.setAttributes(SMALL);
    this.step.setStep(SMALL, SMALL);
    this.changes.setChanges([
      { name: '攻击', from: 4218, to: 5954, by: 1736 },
      { name: '法防', from: 150, to: 135, by: 15, isLess: true },
      { name: '暴击', from: '2.00%', to: '2.00%' },
    ]);
  }
}

export const title = '属性与花费';

export default prefab(values_sheet, ui => (
  <node {...full}>
    <Panel heading="属性" height={490} top={10}>
      <Attributes bind={ui.attributes[0]} top={76} centerX={0} />
      <Attributes bind={ui.attributes[1]} role="plain" top={196} centerX={0} />
      <NowNext bind={ui.step} lines={4} y={-130} />
    </Panel>
    <Panel heading="前后对比" height={270} top={512}>
      <Changes bind={ui.changes} top={76} centerX={0} />
    </Panel>
    <Panel heading="花费" height={240} top={784}>
      <Costs bind={ui.costs[0]} top={66} centerX={0} />
      <Costs bind={ui.costs[1]} top={126} centerX={0} />
      <NamedCosts bind={ui.costs[2]} top={188} centerX={0} />
    </Panel>
  </node>
));
