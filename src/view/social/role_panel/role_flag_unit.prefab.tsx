/*
 * Lays out one dark row: the flag's picture at the left, name over level beside it, and the text
 * for an empty place.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { role_flag_unit } from './role_flag_unit';

/**
 * Both labels share this box, which starts right of the picture's edge (14 + 60 = 74) and ends at
 * 238 of 250.
 */
const TEXT = { left: 92, width: 146, height: 34, overflow: 'shrink' } as const;

export default prefab(role_flag_unit, ui => (
  <node frame="row-dark" width={250} height={100}>
    <sprite bind={ui.spFlag} sizeMode="custom" left={14} centerY={0} width={60} height={90} />
    <label bind={ui.lbName} {...TEXT} centerY={16} {...look.scene} />
    <label bind={ui.lbLevel} {...TEXT} centerY={-18} {...look.onDark} />
    <label node={ui.ndNone} {...look.onDark} string="未置战旗" />
  </node>
));
