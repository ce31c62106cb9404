import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { monthmid_bossrwd_sys } from './monthmid_bossrwd_sys';
import row from './monthmid_bossrwd_unit.prefab';

const LIST = { width: 560, spacing: 6, top: 184, centerX: 0 } as const;

export default prefab(monthmid_bossrwd_sys, ui => (
  <Popup view={ui} title="讨逆奖励" height={1000}>
    <TabBar bind={ui.tabs} kind="silk" tabs={['排名', '伤害']} choose={ui.showPage} width={560} left={30} top={60} />
    <label bind={ui.lbHeads[0]} {...look.note} left={70} top={146} />
    <label bind={ui.lbHeads[1]} {...look.note} right={170} top={146} />
    <List bind={ui.svRanks} item={row} {...LIST} bottom={46} />
    <List bind={ui.svBoxes} item={row} {...LIST} bottom={210} />
    <node node={ui.ndDamage} left={30} right={30} height={160} bottom={44}>
      <label {...look.body} x={-140} top={0} string="每次挑战" />
      <ItemRow bind={ui.fight} size={92} x={-140} top={44} />
      <label {...look.body} x={140} top={0} string="参与奖励" />
      <ItemRow bind={ui.part} size={92} x={140} top={44} />
    </node>
  </Popup>
));
