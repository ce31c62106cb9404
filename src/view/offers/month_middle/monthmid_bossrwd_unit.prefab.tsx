import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { monthmid_bossrwd_unit } from './monthmid_bossrwd_unit';

export default prefab(monthmid_bossrwd_unit, ui => <PrizeRow bind={ui.row} />);
