/*
 * Lays out the tab of one war machine as a card: ground, frame, picture, stars, name and level,
 * with the whole card acting as the button. Several bound nodes, such as ndNormal and the two
 * hidden name labels, are not used by mechanism_main_unit itself but belong to the class it
 * extends.
 */
import { prefab } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { mechanism_main_unit } from './mechanism_main_unit';

/**
 * Negative margins push the selection frame 12 beyond the card on each side, to 138 by 196 around
 * a card of 114 by 172.
 */
const HALO = { left: -12, right: -12, top: -12, bottom: -12 };
/**
 * Long names shrink to fit 100 by 28 and so stay inside the card.
 */
const LINE = { width: 100, height: 28, align: 'center', overflow: 'shrink', fontSize: 22 } as const;

export default prefab(mechanism_main_unit, ui => (
  <button bind={ui.btnShop} width={114} height={172} zoom={1} click={ui.didClickThisBtn}>
    <node node={ui.ndSelect} frame="select" {...HALO} active={false} />
    <sprite bind={ui.spGround} sizeMode="custom" width={102} height={104} y={30} />
    <sprite bind={ui.spFrame} frame="card-1" sizeMode="custom" {...full} />
    <node node={ui.ndNormal} />
    <sprite bind={ui.spMachine} sizeMode="custom" width={84} height={84} y={34} />
    <StarRow bind={ui.stars} size={24} width={92} y={-20} />
    <label bind={ui.lbName} {...look.scene} {...LINE} y={-44} />
    <label bind={ui.lbLevel} {...look.value} {...LINE} y={-70} />
    <label bind={ui.txtNormalName} active={false} />
    <label bind={ui.txtSelName} active={false} />
    <Badge id={0} bind={ui.redPoint} />
  </button>
));
