import { prefab } from '../../../engine';
import { RankPlace } from './rank_place';
import { rush_rank_unit } from './rush_rank_unit';

export default prefab(rush_rank_unit, ui => (
  <node width={664} height={104}>
    <RankPlace ui={ui} />
  </node>
));
