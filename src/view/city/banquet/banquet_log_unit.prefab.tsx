/*
 * Draws one past banquet: icon and title on top, below them the guest lines or the note that
 * nobody came.
 */
import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { look } from '../../../kit/text';
import { banquet_log_unit } from './banquet_log_unit';
import guest from './banquet_txt_unit.prefab';

/**
 * 122 is the height with a single line, 86 + 36; `banquet_log_unit` sets it anew for the number of
 * guests.
 */
export default prefab(banquet_log_unit, ui => (
  <node frame="row" width={546} height={122}>
    <sprite bind={ui.spIcon} sizeMode="custom" left={16} top={14} width={48} height={48} />
    <label bind={ui.txtName} left={80} top={20} {...look.heading} fontSize={28} />
    <Few bind={ui.vwPeoLog} item={guest} width={510} left={20} top={66} />
    <label node={ui.txtEmpty} left={20} top={72} {...look.note} string="无人赴宴" />
  </node>
));
