import { prefab } from '../../../engine';
import { TipStack } from '../../../kit/tip';
import { exp_tips_unit } from './exp_tips_unit';

export default prefab(exp_tips_unit, ui => <TipStack tip={ui.ndTips} content={ui.ndContent} />);
