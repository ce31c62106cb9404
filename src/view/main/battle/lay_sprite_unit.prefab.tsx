import { prefab } from '../../../engine';
import { Digits } from '../../../kit/digits';
import { look } from '../../../kit/text';
import { lay_sprite_unit } from './lay_sprite_unit';

/** The round player shows it at 70 %. */
const HEIGHT = 48;

export default prefab(lay_sprite_unit, ui => (
  <layout type="horizontal" spacingX={8} align="center">
    <label node={ui.ndWord} bind={ui.lbWord} {...look.windowTitle} fontSize={HEIGHT} />
    <Digits bind={ui.vexaNumber} look="damage" height={HEIGHT} />
  </layout>
));
