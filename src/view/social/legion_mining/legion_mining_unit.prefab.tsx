import { prefab } from '../../../engine';
import { legion_mining_unit } from './legion_mining_unit';
import { MineTown } from './mine_town';

export default prefab(legion_mining_unit, ui => (
  <MineTown
    ui={ui}
    quality={1}
    scale={0.82}
    width={177}
    height={220}
    flag={[-48, 48]}
    head={[-44, 92]}
    profit={[44, 82]}
  />
));
