/*
 * Lays out one ranking row that is a button as a whole: a click anywhere on it goes to the
 * details, except on the smaller duel button at the right, which has its own handler.
 * hegemony_rank_unit fills the bound labels and hides the duel button through ndButton.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Place } from '../../../kit/people/place';
import { look } from '../../../kit/text';
import { hegemony_rank_unit } from './hegemony_rank_unit';

/**
 * Long names shrink into their box instead of running into the score column: the box ends at 92 +
 * 196 = 288, and that column is placed at 340.
 */
const shrunk = { height: 36, overflow: 'shrink' } as const;

export default prefab(hegemony_rank_unit, ui => (
  <button frame="row" width={548} height={102} zoom={1} click={ui.didClickDetail}>
    <Place bind={ui.place} left={44} centerY={1} />
    <label bind={ui.txtName} left={92} centerY={21} width={196} {...shrunk} {...look.name} fontSize={26} />
    <label bind={ui.txtLevel} left={92} centerY={-22} width={196} {...shrunk} {...look.value} fontSize={23} />
    <node left={340} centerY={0}>
      <label bind={ui.txtTips} y={18} {...look.note} fontSize={22} />
      <label bind={ui.txtScore} y={-14} {...look.value} fontSize={26} />
    </node>
    <TextButton
      node={ui.ndButton}
      text="切磋"
      role="silk"
      width={142}
      height={78}
      right={10}
      centerY={1}
      click={ui.didClickDuel}
    />
  </button>
));
