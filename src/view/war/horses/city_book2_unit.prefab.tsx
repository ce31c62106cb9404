/*
 * Lays out one card of the gallery: the horse on its mat, its name, a seal and the button for
 * details.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Seal } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { city_book2_unit } from './city_book2_unit';
import { HorseStand } from './horse_stand';

/**
 * The name shrinks within 170 by 44, so a long one does not run into the button.
 */
export default prefab(city_book2_unit, ui => (
  <node frame="row" width={344} height={274}>
    <HorseStand horse={ui.spHorse} mat={ui.vexaSprite} size={0.66} y={-30} />
    <Seal node={ui.ndHave} text="已拥有" left={12} top={14} rotation={-8} />
    <label bind={ui.txtName} {...look.name} left={22} y={-96} width={170} height={44} overflow="shrink" />
    <TextButton role="silk" text="详情" width={130} height={70} right={12} bottom={8} click={ui.didClickDetail} />
  </node>
));
