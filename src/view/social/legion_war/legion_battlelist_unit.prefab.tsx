/*
 * Lays out one seat: a flag with crest and state on the left, the figure on the right, name and
 * legion above. The fighting picture, the seal and the button share the foot of the cell, so the
 * view has to show at most one of them at a time.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Seal } from '../../../kit/offers/stamps';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { Crest } from '../legions/crest';
import { legion_battlelist_unit } from './legion_battlelist_unit';

/**
 * Shared by the name and the legion; a text wider than 178 shrinks, which keeps it inside the
 * cell.
 */
const LINE = { width: 178, height: 32, align: 'center', overflow: 'shrink' } as const;

/**
 * Three cells of 238 fill the list's width of 714 exactly, so a change here needs one there.
 */
export default prefab(legion_battlelist_unit, ui => (
  <node width={238} height={270}>
    <node frame="legion-pole" anchor={[0.5, 0]} x={-66} y={-62} scale={[1, 0.85]} />
    <Crest bind={ui.crest} width={76} x={-66} y={46} />
    <Figure sprite={ui.spHero} size={0.27} x={34} y={-56} />
    <node frame="city-plate" width={84} height={32} x={-66} y={-31}>
      <label bind={ui.lbState} y={1} {...look.scene} fontSize={21} />
    </node>
    <label bind={ui.lbName} x={12} y={121} {...LINE} {...look.scene} />
    <label bind={ui.lbLegion} x={12} y={94} {...LINE} {...look.scene} fontSize={22} color="#a8d4ee" />
    <node node={ui.ndFight}>
      <node frame="fight-dust" width={120} height={68} x={34} y={-56} />
      <node frame="war-clash" width={58} height={58} x={10} y={-102} />
    </node>
    <Seal node={ui.ndOwn} text="本团" x={8} y={-98} />
    <TextButton
      node={ui.ndButton}
      text="挑战"
      role="jade"
      width={144}
      height={72}
      x={4}
      y={-97}
      click={ui.didClickFight}
    />
  </node>
));
