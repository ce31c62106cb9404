import { prefab } from '../../../engine';
import { HitterTexts } from './hitter_texts';
import { monthmid_boss_unit } from './monthmid_boss_unit';

export default prefab(monthmid_boss_unit, ui => (
  <node width={672} height={50}>
    <HitterTexts ui={ui} />
  </node>
));
