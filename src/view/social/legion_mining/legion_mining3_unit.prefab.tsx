import { prefab } from '../../../engine';
import { legion_mining3_unit } from './legion_mining3_unit';
import { MineTown } from './mine_town';

export default prefab(legion_mining3_unit, ui => (
  <MineTown
    ui={ui}
    quality={3}
    scale={0.74}
    width={268}
    height={290}
    flag={[-98, 96]}
    head={[-94, 152]}
    profit={[86, 130]}
  />
));
