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
      {/* only in high windows */}
      <node frame="scene/post-yard" y={-HALL / 2 - 160} />
      <Few bind={ui.svTasks} item={row} width={560} spacingX={16} spacingY={24} y={52} />
    </Vista>
  </Window>
));
