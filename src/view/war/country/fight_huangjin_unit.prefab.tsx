import { prefab } from '../../../engine';
import { fight_huangjin_unit } from './fight_huangjin_unit';

const HEADS = [0, 1, 2, 3, 4, 5, 6, 7];
const STEP = 27;

export default prefab(fight_huangjin_unit, ui => (
  <node>
    <node frame="war-flag-turban" anchor={[0.5, 0]} x={-124} y={-8} />
    <sprite bind={ui.spSpoils} sizeMode="custom" width={36} height={36} x={-122} y={51} />
    {HEADS.map(place => (
      <sprite bind={ui.spHeads[place]} sizeMode="custom" width={38} height={38} x={-94 + STEP * place} y={-2} />
    ))}
  </node>
));
