/*
 * Builds a figure on the patrol map from the ground up: rings and shadow, the area to tap, name
 * and title, the bar of a fight and the orders around him. Rings, title, fight and orders start
 * hidden, and the script shows them when they apply.
 */
import { prefab } from '../../../engine';
import { Shadow } from '../../../entities/shadow';
import { TITLE } from '../../../entities/titles';
import { Press, RoundIcon } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { entity_worldPlayer } from './entity_worldPlayer';

/** With its name: what it says stands over that. */
const HEIGHT = 258;
const RING = { frame: 'fx-ring', width: 130, height: 52, active: false } as const;

/**
 * The orders are placed for the right side; the script turns the sign of their `x` near the right
 * end of the map. The one for robbing has an empty text because `txtRob` stands there with the
 * number of tries. The bar lies at 178, above the usual foot of the name at 152, which is why the
 * name moves up to 196 in a fight.
 */
export default prefab(entity_worldPlayer, ui => (
  <node height={HEIGHT}>
    <node node={ui.ndOwnRing} {...RING} />
    <node node={ui.ndRing} {...RING} color="#ff8a6a" />
    <Shadow size={46} />
    <Press node={ui.ndTap} width={110} height={170} y={76} quick click={ui.didClickPeople} />
    <layout node={ui.ndName} type="vertical" align="center" anchor={[0.5, 0]} y={152}>
      <node node={ui.ndTitle} {...TITLE} active={false} />
      <label bind={ui.txtName} {...look.scene} />
    </layout>
    <node node={ui.ndFight} y={178} active={false}>
      <ProgressBar bind={ui.health} role="red" width={124} x={14} />
      <node frame="war-clash" x={-62} width={36} height={36} />
    </node>
    <node node={ui.ndOrders} active={false}>
      <RoundIcon node={ui.orders[0]} icon="icon-patrol-look" text="查看" x={104} y={136} click={ui.didClickLook} />
      <RoundIcon node={ui.orders[1]} icon="icon-patrol-rob" text="" x={146} y={32} click={ui.didClickRob}>
        <label bind={ui.txtRob} y={-42} {...look.scene} />
      </RoundIcon>
      <RoundIcon node={ui.orders[2]} icon="icon-patrol-expel" text="驱逐" x={104} y={-72} click={ui.didClickOut} />
    </node>
  </node>
));
