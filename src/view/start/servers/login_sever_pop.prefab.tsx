import { Align, Block, prefab, set, use } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_sever_pop } from './login_sever_pop';
import login_sever_unit from './login_sever_unit.prefab';
import login_severs_unit from './login_severs_unit.prefab';

const WIDTH = 540;
const TABS = 134;
const GAP = 8;
const LIST = WIDTH - TABS - GAP;
/** Of the list's well around the servers. */
const RIM = 8;

export default prefab(login_sever_pop, ui => (
  <Popup view={ui} title="选择服务器" height={1074} frame={ui.ndWindow}>
    {set(ui.pfbGroup, login_severs_unit)}
    {set(ui.pfbSever, login_sever_unit)}
    <node width={WIDTH} centerX={0}>
      {use(Align, { bind: ui.listsWidget, top: 142, bottom: 40 })}
      <scroll width={TABS} left={0} top={0} bottom={0}>
        <layout node={ui.svRange} spacingY={8} />
      </scroll>
      <node frame="panel-well" width={LIST} right={0} top={0} bottom={0}>
        <label node={ui.ndNone} {...look.note} string="还没有登录过服务器" />
        <scroll bind={ui.ndSeverScroll} content={ui.ndSevers} left={RIM} right={RIM} top={RIM} bottom={RIM}>
          <layout node={ui.ndSevers} type="grid" width={LIST - 2 * RIM} spacingX={6} spacingY={6} />
        </scroll>
      </node>
    </node>
    <button node={ui.latelySever} width={WIDTH} height={84} top={54} centerX={0} zoom={1} click={ui.didClickUnfoldBtn}>
      <node frame="plate" width={WIDTH} height={76}>
        <label left={76} centerY={3} {...look.onDark} fontSize={24} string="当前服务器" />
        <label bind={ui.latelytxtSer} centerY={3} x={20} {...look.plate} fontSize={28} />
        <node node={ui.arrowsSpr} right={76} centerY={2}>
          <node frame="ico-arrow" rotation={-90} scale={0.7} />
        </node>
      </node>
    </button>
    <node node={ui.letely_node} frame="panel-silk" width={WIDTH} height={250} top={134} centerX={0}>
      {use(Block)}
      <scroll left={20} right={20} top={20} bottom={20}>
        <layout node={ui.letelySV} type="grid" width={WIDTH - 40} spacingX={12} spacingY={10}>
          <button node={ui.btnLatelySer} frame="row" width={158} height={72}>
            <label {...look.name} fontSize={26} />
          </button>
        </layout>
      </scroll>
    </node>
  </Popup>
));
