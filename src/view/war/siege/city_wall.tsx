import type { Label, Slot } from '../../../engine';
import { look } from '../../../kit/text';

interface CityWallProps {
  /** Where it stands in its land, from the lower edge. */
  foot: number;
  /** Of the city, over the gate. */
  name: Slot<Label>;
}

/** The wall of a city before which armies meet. */
export const CityWall = ({ foot, name }: CityWallProps) => (
  <>
    <node frame="scene/siege-wall" anchor={[0.5, 0]} y={foot - 28} />
    <node frame="war-name" width={236} height={82} y={foot + 216}>
      <label bind={name} {...look.windowTitle} fontSize={44} y={2} />
    </node>
  </>
);
