/*
 * Lays out one ship with its name plate, points and fight button. Everything hangs on a waterline
 * TOP below the upper edge, so heights count up from the water and the ship scales about that
 * line. Widths and scales given here are replaced by hegemony_unit according to the ship's place
 * in the row.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Digits } from '../../../kit/digits';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { hegemony_unit } from './hegemony_unit';

/** From the waterline to the upper edge. */
const TOP = 320;
/** Above the keel, where the parts of a ship stand. */
const [SAIL, RANK, DECK] = [182, 246, 38];

/**
 * Plate, points and button stay outside ndShip, so they neither rock nor shrink with it. The hull
 * comes after the crew and covers their lower part. The button is centred 75 under the waterline
 * while the node ends 356 - 320 = 36 under it, so it reaches into the space between rows.
 */
export default prefab(hegemony_unit, ui => (
  <node width={356} height={356} anchor={[0.5, 1]}>
    <node y={-TOP}>
      <node node={ui.ndShip}>
        <sprite bind={ui.spSail} frame="ship-sail" y={SAIL} />
        <Digits bind={ui.vexaRank} look="rank" y={RANK} />
        <node node={ui.ndCrew} y={DECK}>
          <Figure size={0.34} sprite={ui.spAnim} />
        </node>
        <sprite bind={ui.spHull} frame="ship-hull" y={32} />
      </node>
      <node node={ui.ndPlate} frame="city-plate" width={190} height={36}>
        <label
          bind={ui.txtName}
          left={14}
          right={14}
          centerY={1}
          height={32}
          align="center"
          overflow="shrink"
          {...look.scene}
        />
      </node>
      <label bind={ui.txtNum} y={-23} {...look.accent} />
      <TextButton node={ui.ndButton} text="挑战" role="jade" width={144} height={72} y={-75} click={ui.didClickFight} />
    </node>
  </node>
));
