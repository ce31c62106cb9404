import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { city_tong_unit } from './city_tong_unit';

const SCROLL = { width: 124, height: 214 };

export default prefab(city_tong_unit, ui => (
  <button width={132} height={290} zoom={1} click={ui.didClickThisBtn}>
    <node {...SCROLL} top={4} centerX={0}>
      <node node={ui.ndLight} frame="select" left={-14} right={-14} top={-8} bottom={-10} />
      <sprite bind={ui.spScroll} frame="painting-scroll" {...SCROLL} />
      <sprite bind={ui.spPainting} frame="painting-peach" left={14} top={26} />
      <label bind={ui.txtPass} top={112} centerX={0} align="center" lineHeight={32} {...look.accent} fontSize={22} />
    </node>
    <sprite bind={ui.spName} frame="city-plate" width={130} height={38} top={220} centerX={0}>
      <label bind={ui.txtName} y={1} font="body" bold fontSize={22} />
    </sprite>
    <label bind={ui.txtUse} top={258} centerX={0} {...look.accent} fontSize={22} />
  </button>
));
