import { prefab, use } from '../../../engine';
import { fit_width } from '../../../kit/fit_width';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { fight_protect_unit } from './fight_protect_unit';

/** Its feet stand where the node does. */
export default prefab(fight_protect_unit, ui => (
  <node>
    <Figure node={ui.ndFigure} sprite={ui.spFigure} size={0.46} />
    <node frame="plate" width={190} height={42} y={-64}>
      <node y={1}>
        {use(fit_width, { room: 160 })}
        <label bind={ui.txtName} {...look.scene} />
      </node>
    </node>
  </node>
));
