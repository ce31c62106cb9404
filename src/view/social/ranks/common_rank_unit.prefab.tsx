import { prefab } from '../../../engine';
import { RankRow } from '../../../kit/people/ranks';
import { common_rank_unit } from './common_rank_unit';

export default prefab(common_rank_unit, ui => <RankRow bind={ui.row} click={ui.didClickDetail} />);
