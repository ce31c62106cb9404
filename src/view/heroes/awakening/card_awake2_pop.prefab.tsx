/*
 * A popup with nothing but the list of awakening levels, one card_awake3_unit for each row.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { card_awake2_pop } from './card_awake2_pop';
import card_awake3_unit from './card_awake3_unit.prefab';

/**
 * Serves as height and as upper limit, so both agree.
 */
const HEIGHT = 860;

export default prefab(card_awake2_pop, ui => (
  <Popup view={ui} title="觉醒预览">
    <List bind={ui.svLevels} item={card_awake3_unit} width={540} height={HEIGHT} maxHeight={HEIGHT} spacing={8} />
  </Popup>
));
