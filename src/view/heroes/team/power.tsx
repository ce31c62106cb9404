import { type Label, type NodeProps, ref, use } from '../../../engine';
import { look } from '../../../kit/text';
import { power_plate } from './power_plate';

/** How strong the team is, and for a moment by how much that has changed. */
export const Power = (props: Pick<NodeProps, 'left' | 'right' | 'top'>) => {
  const [power, change] = [ref<Label>(), ref<Label>()];
  return (
    <node frame="power" width={196} {...props}>
      {use(power_plate, { lbPower: power, lbChange: change })}
      <label
        bind={power}
        left={66}
        width={112}
        height={40}
        centerY={1}
        overflow="shrink"
        align="center"
        {...look.scene}
      />
      <label bind={change} opacity={0} {...look.scene} fontSize={28} />
    </node>
  );
};
