import { type Node, type NodeProps, ref, type Slot, use } from '../../../engine';
import { common_button_unit } from './common_button_unit';
import { SampleTab } from './sample_tab';

const RIM = 6;
const PART = 68;
const GAP = 4;

interface PartBarProps extends NodeProps {
  bind: Slot<common_button_unit>;
  /** For more parts than fit into one. */
  rows?: number;
}

/** Chooses what a list shows: as many parts as the script gives with `setData`. */
export const PartBar = ({ bind, width = 648, rows = 1, ...rest }: PartBarProps) => {
  const [button, content] = [ref<Node>(), ref<Node>()];
  const room = width - 2 * RIM;
  return (
    <node frame="seg" width={width} height={rows * (PART + GAP) + GAP} {...rest}>
      {use(common_button_unit, { bind, ndButton: button, content, room: rows * (room + GAP) - GAP })}
      <layout node={content} type="grid" width={room + 1} spacingX={GAP} spacingY={GAP} left={RIM} top={GAP} />
      <SampleTab node={button} on="seg-on" width={100} height={PART} textY={1} />
    </node>
  );
};
