import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import type { progress_bar } from '../../../kit/progress_bar';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import cell from './city_exercises2_unit.prefab';
import { drill_map } from './drill_map';
import { drill_pin } from './drill_pin';

/** From the lower edge of the landscape to the middle of the map. */
const MIDDLE = 654;

interface PinProps extends Omit<NodeProps, 'name'> {
  bind: Slot<drill_pin>;
  role: 'jade' | 'red';
}

/** Its tip stands where the node does. */
const Pin = ({ bind, role, ...rest }: PinProps) => {
  const [pin, head, name, blood] = [ref(), ref<Sprite>(), ref<Label>(), ref<progress_bar>()];
  return (
    <node {...rest}>
      {use(drill_pin, { bind, ndPin: pin, spHead: head, txtName: name, blood })}
      <button node={pin} frame={role === 'red' ? 'drill-pin-red' : 'drill-pin'} y={42} scale={0.9} zoom={1} />
      <mask type="ellipse" y={52} width={54} height={54}>
        <sprite bind={head} sizeMode="custom" width={58} height={58} />
      </mask>
      <label bind={name} y={107} {...look.scene} fontSize={23} maxWidth={170} />
      <ProgressBar bind={blood} role={role} y={-18} width={78} height={26} />
    </node>
  );
};

/** The table with the map of a drill, over the whole screen. */
export const MapPanel = () => {
  const [cells, boss] = [ref(), ref()];
  const [hero, other, map] = [ref<drill_pin>(), ref<drill_pin>(), ref<drill_map>()];
  return (
    <Landscape picture="scene/drill" isFull>
      <node y={MIDDLE}>
        {use(drill_map, { bind: map, ndCells: cells, ndBoss: boss, hero, pfCell: cell })}
        <node node={cells} />
        <node>
          <Pin node={boss} bind={other} role="red" active={false} />
        </node>
        <Pin bind={hero} role="jade" />
      </node>
    </Landscape>
  );
};
