import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { monthmid_roll_unit } from './monthmid_roll_unit';

const line = { width: 94, height: 30, align: 'center', overflow: 'shrink' } as const;

export default prefab(monthmid_roll_unit, ui => (
  <button width={112} height={98} zoom={1} click={ui.didClick}>
    <sprite bind={ui.spGround} frame="walk-cell-1" />
    <node node={ui.ndReward}>
      <sprite bind={ui.spIcon} sizeMode="custom" width={46} height={46} y={21} />
      <label bind={ui.lbCount} y={-13} {...line} {...look.value} fontSize={22} />
    </node>
    <node node={ui.ndBox} frame="chest-gold" y={8} scale={0.76} />
  </button>
));
