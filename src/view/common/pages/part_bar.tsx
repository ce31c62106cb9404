import { type Node, type NodeProps, ref, type Slot, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { common_button_unit } from './common_button_unit';

const RIM = 6;

interface PartBarProps extends NodeProps {
  bind: Slot<common_button_unit>;
}

/** Chooses what a list shows: as many parts as the script gives with `setData`. */
export const PartBar = ({ bind, width = 648, ...rest }: PartBarProps) => {
  const [button, content] = [ref<Node>(), ref<Node>()];
  return (
    <node frame="seg" width={width} height={76} {...rest}>
      {use(common_button_unit, { bind, ndButton: button, content, room: width - 2 * RIM })}
      <layout node={content} type="horizontal" spacingX={4} left={RIM} top={4} />
      <button node={button} width={100} height={68} zoom={1} active={false}>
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
