/*
 * Lays out one row of the picker: head, camp, name, level and a tick for the choice. The head is
 * not interactable, so a tap on it counts for the whole row and reaches `didClick`.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { Tick } from '../../../kit/controls/check';
import { CampSeal } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { card_awake2_unit } from './card_awake2_unit';

/**
 * A head of 96 with 9 above it leaves 11 below in the height of 116.
 */
export default prefab(card_awake2_unit, ui => (
  <Press frame="row" width={540} height={116} zoom={1} click={ui.didClick}>
    <ItemCell bind={ui.cell} size={96} interactable={false} left={8} top={9} />
    <CampSeal bind={ui.camp} left={120} top={20} />
    <label bind={ui.lbName} {...look.value} fontSize={28} left={170} centerY={18} />
    <label bind={ui.lbLevel} {...look.value} left={120} centerY={-26} />
    <Tick tick={ui.ndChosen} size={56} right={28} centerY={0} />
  </Press>
));
