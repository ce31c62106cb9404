import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { CountRow } from '../../../kit/controls/counter';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Cost } from '../../../kit/things/costs';
import { Showcase } from '../../../kit/things/showcase';
import { Skill } from '../../../kit/things/skill';
import { Attributes } from '../../../kit/values/attributes';
import { shop_buy_pop } from './shop_buy_pop';

export default prefab(shop_buy_pop, ui => (
  <Popup view={ui} title="购买">
    <Showcase bind={ui.showcase} />
    <Heading node={ui.ndAttr} text="属性" width={540} />
    <Attributes bind={ui.attributes} />
    <Skill bind={ui.skills[0]} sort="专属技能" />
    <Skill bind={ui.skills[1]} sort="普通技能" />
    <label bind={ui.txtNote} {...look.note} lineHeight={40} string="请确认数量后购买" />
    <CountRow
      field={ui.edNumber}
      less={{ click: ui.clickLessOne }}
      more={{ click: ui.clickAddOne }}
      least={{ click: ui.clickMin }}
      most={{ click: ui.clickMax }}
    />
    <node height={68}>
      <Cost bind={ui.cost} />
    </node>
    <TextButton text="购买" width={280} height={92} click={ui.clickSure} />
  </Popup>
));
