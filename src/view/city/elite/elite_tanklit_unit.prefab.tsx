import { prefab } from '../../../engine';
import { OfferedHero } from '../recruit/offered_hero';
import { elite_tanklit_unit } from './elite_tanklit_unit';

export default prefab(elite_tanklit_unit, ui => <OfferedHero ui={ui} note="积分兑换" />);
