import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { city_log_sys } from './city_log_sys';
import line from './city_log_unit.prefab';

const COLUMN = { width: 264, top: 56, bottom: 36 };

export default prefab(city_log_sys, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTitle} height={718}>
    {[
      { text: '全服', list: ui.vexaScoll1, x: -136 },
      { text: '我的', list: ui.vexaScoll2, x: 136 },
    ].map(({ text, list, x }, place) => (
      <node frame="panel-lacquer" {...COLUMN} x={x}>
        <label {...look.plate} fontSize={26} top={16} centerX={0} string={text} />
        <fill width={216} height={2} top={60} centerX={0} color="#d9a94a" />
        <List bind={list} item={line} width={234} top={74} bottom={18} centerX={0} />
        <label node={ui.ndEmpty[place]} {...look.onDark} string="尚无记事" />
      </node>
    ))}
  </Popup>
));
