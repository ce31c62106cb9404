import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { Seal } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import attribute from '../camp/city_campattr_unit.prefab';
import { city_general_unit } from './city_general_unit';
import head from './city_head_unit.prefab';

const HEADS = 3 * 134 + 2 * 6;
const RIGHT = { right: 26, width: 222 };

export default prefab(city_general_unit, ui => (
  <node width={704} height={296}>
    <sprite bind={ui.spBg} frame="row" sizeMode="custom" {...full} />
    <sprite bind={ui.spTitleBg} frame="fetter-4" left={96} top={12}>
      <label bind={ui.txtTitle} y={2} {...look.plate} fontSize={32} />
    </sprite>
    <Few bind={ui.vwHead} item={head} spacingX={6} width={HEADS + 1} left={12} top={80} />
    <Few bind={ui.vwAttr} item={attribute} width={430} left={26} bottom={14} />
    <button node={ui.ndActive} {...RIGHT} top={102} height={92} click={ui.didClickActive}>
      <sprite bind={ui.spActive} frame="btn-red" sizeMode="custom" {...full} />
      <label bind={ui.txtActive} y={4} {...look.buttonRed} fontSize={40} string="激活" />
    </button>
    <node node={ui.ndHaveActive} {...RIGHT} top={102} height={92}>
      <Seal text="已激活" scale={1.4} rotation={-8} />
    </node>
  </node>
));
