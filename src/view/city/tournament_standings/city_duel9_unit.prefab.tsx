import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { city_duel9_unit } from './city_duel9_unit';

const CENTER = { centerY: 1, align: 'center', height: 36, overflow: 'shrink' } as const;

export default prefab(city_duel9_unit, ui => (
  <node frame="row-dark" width={512} height={68}>
    <sprite bind={ui.spMedal} frame="medal-1" sizeMode="custom" width={46} height={54} centerX={-190} centerY={0} />
    <label bind={ui.txtNum} centerX={-190} width={124} {...CENTER} {...look.scene} />
    <rich bind={ui.rtName} centerX={-14} centerY={1} {...look.scene} />
    <label bind={ui.txtDetail} centerX={170} width={150} {...CENTER} {...look.scene} />
  </node>
));
