/*
 * Lays out the popup of a building that yields goods: its picture, the yield on both sides of an
 * arrow, and the upgrade below. The title is left empty because its label is bound to the view, as
 * are the notes.
 */
import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { city_collect_sys } from './city_collect_sys';
import { BuildingView, Upgrade, Yield } from './upgrade';

export default prefab(city_collect_sys, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTopName} height={790}>
    <BuildingView picture={ui.spBuild} name={ui.txtNameAndLv} top={56} centerX={0} />
    <label bind={ui.txtTopDes} y={44} {...look.note} />
    <Yield bind={ui.ndLeft} x={-151} y={-45} />
    <node node={ui.ndArrow} frame="ico-arrow" y={-45} />
    <Yield bind={ui.ndRight} x={151} y={-45} isNext />
    <label bind={ui.txtBotDes} y={-130} {...look.note} />
    <Upgrade node={ui.ndBotBtn} ui={ui} width={540} bottom={46} centerX={0} />
  </Popup>
));
