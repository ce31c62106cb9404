/*
 * Draws one adviser slot: a pressable scroll, a light around it, and over the portrait either the
 * text of a closed slot or a plus with a press of its own.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { look } from '../../../kit/text';
import { card_adviser_unit } from './card_adviser_unit';
import { AdviserScroll, SCROLL } from './scroll';

/**
 * Negative insets reach 12 beyond each edge, so the light measures 184 by 246 around a scroll of
 * 160 by 222.
 */
const HALO = { left: -12, right: -12, top: -12, bottom: -12 };

/**
 * The closed text and the plus cover exactly the portrait of `AdviserScroll`: its middle lies 29 +
 * 65 below the top, and 111 - 94 gives the y of 17.
 */
export default prefab(card_adviser_unit, ui => (
  <Press {...SCROLL} zoom={1} click={ui.didClick}>
    <node node={ui.ndLight} frame="select" {...HALO} active={false} />
    <AdviserScroll bind={ui.scroll} />
    <label
      bind={ui.lbClosed}
      y={17}
      width={112}
      height={130}
      align="center"
      overflow="shrink"
      {...look.onDark}
      fontSize={22}
    />
    <Press node={ui.ndAdd} width={112} height={130} y={17} click={ui.didClickAdd}>
      <node frame="btn-mini" width={70} height={70}>
        <label y={2} {...look.buttonSilk} font="body" bold={900} fontSize={44} string="+" />
      </node>
    </Press>
  </Press>
));
