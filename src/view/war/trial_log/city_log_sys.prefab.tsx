import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { city_log_sys } from './city_log_sys';
import line from './city_log_unit.prefab';

const WIDTH = 548;

export default prefab(city_log_sys, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTitle} height={790}>
    <FramedScene
      places={[
        { picture: 'scene/paddock-view', node: ui.ndPlaces[0] },
        { picture: 'scene/terrace-view', node: ui.ndPlaces[1] },
      ]}
      width={WIDTH}
      height={190}
      top={58}
      centerX={0}
    />
    <TabBar bind={ui.tabs} kind="silk" tabs={['全服', '我的']} choose={ui.showPage} width={WIDTH} left={36} top={264} />
    {[ui.vexaScoll1, ui.vexaScoll2].map((list, place) => (
      <node node={ui.ndPages[place]} frame="panel-lacquer" width={WIDTH} top={348} bottom={36} centerX={0}>
        <List bind={list} item={line} width={WIDTH - 44} top={22} bottom={18} centerX={0} />
        <label node={ui.ndEmpty[place]} {...look.onDark} string="尚无记事" />
      </node>
    ))}
  </Popup>
));
