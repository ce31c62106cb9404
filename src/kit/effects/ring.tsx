import { frameByName, type NodeProps, prefab, ref, type Slot, type SpriteFrame, use } from '../../engine';
import { look } from '../text';
import { Circle } from './circle';
import { common_circle_unit } from './common_circle_unit';

/** What a `Circle` shows its number in. */
const ring = prefab(common_circle_unit, ui => (
  <node>
    <sprite bind={ui.spRing} type="filled" fillType="radial" />
    <label bind={ui.lbNumber} {...look.accent} fontSize={120} bold={900} />
  </node>
));

interface RingedNumberProps extends NodeProps {
  bind: Slot<Circle>;
  /** Picture of the ring. */
  ring: string;
}

/** A number in a ring, which runs down with it. The script sets its `number`. */
export const RingedNumber = ({ bind, ring: picture, ...rest }: RingedNumberProps) => {
  const content = ref();
  return (
    <node {...rest} node={content}>
      {use(Circle, { bind, content, pfbCircle: ring, frame: frameByName(picture) as SpriteFrame })}
    </node>
  );
};
