import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import { Plate } from '../../../kit/panel';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { city_duel9_pop } from './city_duel9_pop';

export default prefab(city_duel9_pop, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <Burst y={60} />
      <node frame="banner-top" y={326} width={420}>
        <label y={8} {...look.windowTitle} fontSize={50} string="段位" />
      </node>
      <sprite bind={ui.spBadge} frame="dan-1" sizeMode="custom" width={330} height={330} y={90} />
      <Plate label={ui.txtLevel} fontSize={44} y={-130} width={340} />
      <StarRow bind={ui.stars} size={64} y={-226} />
      <label bind={ui.txtUnderCloseTips} y={-330} {...look.scene} fontSize={25} />
    </node>
  </node>
));
