import { type Node, type NodeProps, ref, type Slot, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { common_button_unit } from './common_button_unit';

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
      <button node={button} width={100} height={PART} zoom={1} active={false}>
        <node frame="seg-on" {...full} active={false} />
        <label
          name="txtName"
          {...look.tabOff}
          centerY={1}
          left={6}
          right={6}
          height={40}
          align="center"
          overflow="shrink"
        />
        <Badge id={0} />
      </button>
    </node>
  );
};
