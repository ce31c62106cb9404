import { prefab } from '../../../engine';
import { TipStack } from '../../../kit/tip';
import { main_tips_unit } from './main_tips_unit';

export default prefab(main_tips_unit, ui => <TipStack tip={ui.ndTips} content={ui.ndContent} />);
