import { prefab } from '../engine';
import { init } from './init';

const full = { left: 0, right: 0, top: 0, bottom: 0 };

export default prefab(init, ui => (
  <node {...full}>
    <sprite bind={ui.spBg} />
    <sprite bind={ui.spTitle} top={70} centerX={0} />
  </node>
));
