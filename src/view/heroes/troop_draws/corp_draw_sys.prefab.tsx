import { prefab, use } from '../../../engine';
import { breathing } from '../../../kit/scenery/breathing';
import { Burst } from '../../../kit/scenery/burst';
import { Chances } from '../../city/recruit/chances';
import { DrawScreen } from '../../city/recruit/draw_screen';
import { corp_draw_sys } from './corp_draw_sys';

/** Squares with their feet over the panel, from back to front. */
const TROOPS = [
  { name: 'breaker', x: -226, size: 330 },
  { name: 'baier', x: 232, size: 330 },
  { name: 'tiger', x: 0, size: 500 },
];

export default prefab(corp_draw_sys, ui => (
  <DrawScreen
    ui={ui}
    title="兵种招募"
    kind="兵种"
    picture="scene/gathering"
    figures={[
      <Burst y={90} glow={700} />,
      ...TROOPS.map(({ name, x, size }, place) => (
        <node x={x} bottom={516} width={size} height={size}>
          <sprite frame={`large/troop-${name}`} sizeMode="custom" width={size} height={size}>
            {use(breathing, { after: place * 0.3 })}
          </sprite>
        </node>
      )),
    ]}
    chances={<Chances isOfTroops top={16} centerX={0} />}
  />
));
