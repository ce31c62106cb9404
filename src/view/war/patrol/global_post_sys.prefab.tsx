import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { Vista } from '../../../kit/scenery/landscape';
import { Window } from '../../../kit/window';
import { global_post_sys } from './global_post_sys';
import row from './global_post_unit.prefab';

const HALL = 1184;

export default prefab(global_post_sys, ui => (
  <Window view={ui} title="驿站">
    <Vista picture="scene/post-hall" height={HALL} ground="#b98a58">
      <Figure name="clerk" size={0.39} x={-266} y={-566} />
      <node
        frame="horse/sail-horse-saddled"
        anchor={[0.5, 0]}
        x={228}
        y={-586}
        width={240}
        height={240}
        scale={[-1, 1]}
      />
      <Few bind={ui.svTasks} item={row} width={560} spacingX={16} spacingY={24} y={52} />
    </Vista>
    {/* only in high windows */}
    <node node={ui.ndYard} left={0} right={0} top={HALL} bottom={0}>
      <node node={ui.ndCaravan} frame="scene/post-yard" anchor={[0.5, 0.375]} />
    </node>
  </Window>
));
