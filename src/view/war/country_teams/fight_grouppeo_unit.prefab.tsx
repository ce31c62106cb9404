import { prefab } from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { fight_grouppeo_unit } from './fight_grouppeo_unit';

const SIZE = 98;

export default prefab(fight_grouppeo_unit, ui => (
  <button width={SIZE} height={160} zoom={1} quick click={ui.didClickThis}>
    <node node={ui.ndLight} frame="select" width={SIZE + 20} height={SIZE + 20} top={-10} active={false} />
    <node frame="panel-well" width={SIZE} height={SIZE} top={0} />
    <ItemCell bind={ui.cell} size={SIZE} interactable={false} top={0} />
    <node node={ui.ndHero} y={-80} width={SIZE}>
      <label
        bind={ui.txtName}
        y={46}
        width={SIZE + 10}
        height={30}
        align="center"
        overflow="shrink"
        {...look.value}
        fontSize={21}
      />
      <ProgressBar bind={ui.hp} width={SIZE} height={28} y={15} />
    </node>
  </button>
));
