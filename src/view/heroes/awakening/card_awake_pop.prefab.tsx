import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { card_awake_pop } from './card_awake_pop';
import card_awake2_unit from './card_awake2_unit.prefab';

const LIST = { top: 96, height: 612 };

export default prefab(card_awake_pop, ui => (
  <Popup view={ui} title="选择武将" height={900}>
    <layout type="horizontal" align="center" spacingX={10} top={56} centerX={0}>
      <label {...look.note} string="已选择" />
      <label bind={ui.lbCount} {...look.value} />
    </layout>
    <List bind={ui.svHeroes} item={card_awake2_unit} width={540} spacing={8} centerX={0} {...LIST} />
    <Empty node={ui.ndEmpty} picture="table" text="没有合适的武将" onSilk />
    <label
      node={ui.ndTips}
      {...look.note}
      fontSize={22}
      bottom={150}
      centerX={0}
      string="未升星、进阶、研习过的同阵营橙将及以上"
    />
    <TextButton text="确定" width={280} height={92} bottom={50} centerX={0} click={ui.didClickSure} />
  </Popup>
));
