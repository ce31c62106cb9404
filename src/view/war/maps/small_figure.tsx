import { type NodeProps, ref, type Slot, use } from '../../../engine';
import { fight_litpeomove_unit } from './fight_litpeomove_unit';

interface SmallFigureProps extends NodeProps {
  bind: Slot<fight_litpeomove_unit>;
}

/** Somebody who acts, his feet where the node is. The script gives him with `setData` or `setModel`. */
export const SmallFigure = ({ bind, ...rest }: SmallFigureProps) => {
  const figure = ref();
  return (
    <node {...rest}>
      {use(fight_litpeomove_unit, { bind, ndFigure: figure })}
      <node node={figure} />
    </node>
  );
};
