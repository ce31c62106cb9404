import { prefab } from '../../../engine';
import { TipStack } from '../../../kit/tip';
import { main_reward_unit } from './main_reward_unit';

export default prefab(main_reward_unit, ui => <TipStack tip={ui.ndTips} content={ui.ndContent} down />);
