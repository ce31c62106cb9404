import { prefab } from '../../../engine';
import { legion_mining2_unit } from './legion_mining2_unit';
import { MineTown } from './mine_town';

export default prefab(legion_mining2_unit, ui => (
  <MineTown
    ui={ui}
    quality={2}
    scale={0.8}
    width={230}
    height={250}
    flag={[-76, 56]}
    head={[-76, 112]}
    profit={[66, 96]}
  />
));
