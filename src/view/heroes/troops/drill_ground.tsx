import type { NodeProps } from '../../../engine';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';

/** Who drills there, and where from the middle. */
const SOLDIERS = [
  [-250, 'soldier-spear'],
  [-130, 'soldier-guard'],
  [130, 'soldier-guard'],
  [250, 'soldier-spear'],
] as const;
/** Of the ground below their feet. */
const FOREGROUND = 30;

/** Soldiers on the field in front of their tents. */
export const DrillGround = ({ height, ...rest }: Omit<NodeProps, 'frame' | 'height'> & { height: number }) => (
  <FramedScene picture="scene/muster" height={height} centerX={0} {...rest}>
    {SOLDIERS.map(([x, name], place) => (
      <Figure name={name} size={0.34} x={x} y={FOREGROUND - height / 2} mirrored={x > 0} after={place * 0.3} />
    ))}
  </FramedScene>
);
