import { CURRENCY, HERO, ITEM } from '../../../content/names';
import { Component, prefab } from '../../engine';
import { full } from '../full';
import { Panel } from '../panel';
import { Burst } from '../scenery/burst';
import { Cost } from './costs';
import type { item_showcase } from './item_showcase';
import type { price_tag } from './price_tag';
import { Showcase } from './showcase';
import { Skill } from './skill';
import type { skill_row } from './skill_row';

export class showcase_sheet extends Component {
  showcases!: item_showcase[];
  skills!: skill_row[];
  costs!: price_tag[];

  override onLoad(): void {
    this.showcases[0].setItem(ITEM.recruitOrder, '可招募一名武将');
    this.showcases[1].setItem(HERO.zhaoYun);
    [101021, 101022].forEach((id, place) => {
      this.skills[place].setSkill(id);
    });
    this.costs.forEach((cost, place) => {
      cost.setPrice({ id: CURRENCY.gold, count: 10 ** (2 + 3 * place) });
    });
  }
}

export const title = '弹窗物品';

export default prefab(showcase_sheet, ui => (
  <node {...full}>
    <Panel height={760} top={16}>
      <Showcase bind={ui.showcases[0]} top={40} centerX={0} />
      <Showcase bind={ui.showcases[1]} top={220} centerX={0} />
      <Skill bind={ui.skills[0]} sort="专属技能" top={410} centerX={0} />
      <Skill bind={ui.skills[1]} sort="普通技能" top={530} centerX={0} />
      <Cost bind={ui.costs[0]} x={-150} y={-300} />
      <Cost bind={ui.costs[1]} x={150} y={-300} />
    </Panel>
    <node frame="panel-lacquer" width={696} height={290} top={790} clips>
      <Burst glow={300} />
    </node>
  </node>
));
