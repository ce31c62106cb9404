/*
 * Lays out a popup with a treasure's picture, text, effect and a condition in a framed field. The
 * handler fills all of them.
 */
import { prefab } from '../../../engine';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { ENOUGH, look } from '../../../kit/text';
import { palacekings_detail_pop } from './palacekings_detail_pop';
import { Pedestal } from './pedestal';

/**
 * The height is fixed, and the parts are placed by their distance from the top: 58, 310 and 364.
 */
export default prefab(palacekings_detail_pop, ui => (
  <Popup view={ui} title="" titleLabel={ui.lbName} height={508}>
    <Pedestal picture={ui.spItem} height={226} top={58} centerX={0}>
      <label bind={ui.lbText} left={230} top={34} {...look.scene} lineHeight={38} width={290} overflow="resize" />
    </Pedestal>
    <Heading label={ui.lbEffect} top={310} />
    <node frame="panel-gain" width={546} height={90} top={364} centerX={0}>
      <label bind={ui.lbCondition} {...look.name} color={ENOUGH} />
    </node>
  </Popup>
));
