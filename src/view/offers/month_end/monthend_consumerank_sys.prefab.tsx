/*
 * Lays out the popup of the whole ranking: the first three on a smaller scene, the others in a
 * list, and the player's own rank below.
 */
import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { monthend_consumerank_sys } from './monthend_consumerank_sys';
import row from './monthend_consumerank_unit.prefab';
import { SpendersScene } from './spenders_scene';

/**
 * The list and the picture for an empty one share the same area; the picture starts inactive until
 * the view has counted the entries.
 */
export default prefab(monthend_consumerank_sys, ui => (
  <Popup view={ui} title="" titleLabel={ui.lbTitle} height={1040}>
    <SpendersScene places={ui.places} scale={0.8} top={56} centerX={0} />
    <List bind={ui.svRanks} item={row} spacing={4} width={560} top={402} bottom={130} centerX={0} />
    <Empty node={ui.ndEmpty} picture="drum" text="虚位以待" y={-150} active={false} />
    <label bind={ui.lbOwn} {...look.name} bottom={84} centerX={0} />
    <label bind={ui.lbHint} {...look.note} fontSize={22} bottom={48} centerX={0} />
  </Popup>
));
