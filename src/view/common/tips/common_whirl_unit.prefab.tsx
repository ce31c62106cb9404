import { prefab } from '../../../engine';
import { common_whirl_unit } from './common_whirl_unit';

export default prefab(common_whirl_unit, () => <node frame="fx-ring" width={80} height={80} />);
