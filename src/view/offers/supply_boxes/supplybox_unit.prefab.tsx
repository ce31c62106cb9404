import { prefab } from '../../../engine';
import { Countdown } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { look, SHORT } from '../../../kit/text';
import { supplybox_unit } from './supplybox_unit';

export default prefab(supplybox_unit, ui => (
  <button bind={ui.btnBox} width={216} height={326} click={ui.didClick}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <node node={ui.ndReady} frame="select" left={-8} right={-8} top={-8} bottom={-8} />
    <label bind={ui.lbTitle} y={126} {...look.value} fontSize={26} />
    <node node={ui.ndNiche} frame="niche" width={188} height={180} y={8}>
      <sprite bind={ui.spChest} sizeMode="custom" width={150} height={139} />
    </node>
    <label bind={ui.lbReady} y={-126} {...look.name} color={SHORT} />
    <Countdown bind={ui.time} inWords y={-126} {...look.value} fontSize={22} />
  </button>
));
