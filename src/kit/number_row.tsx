import {
  type Button,
  type Edit,
  type Label,
  type Node,
  type NodeProps,
  ref,
  type Slot,
  type WidgetProps,
} from '../engine';
import { MiniButton } from './button';
import { look } from './text';

type Click = WidgetProps<Button>['click'];

interface NumberRowProps extends Omit<NodeProps, 'width' | 'height'> {
  /** The number, which can also be typed. */
  number: Slot<Edit>;
  less: Click;
  more: Click;
  /** Jumps to the ends; the row is shorter without them. */
  least?: Click;
  most?: Click;
  /** All that stands beside the field. */
  buttons?: Slot<Node>;
}

const DIGITS = 3;

/** Chooses a number: one less, one more, the least, the most, or by typing. */
export const NumberRow = ({ number, less, more, least, most, buttons, ...rest }: NumberRowProps) => {
  const text = ref<Label>();
  const ends = least && most;
  const [step, field] = ends ? [80, 168] : [92, 228];
  const beside = field / 2 + 10 + step / 2;
  const outside = beside + step / 2 + 10 + 43;
  return (
    <node width={540} height={80} {...rest}>
      <node node={buttons}>
        <MiniButton text="−" x={-beside} width={step} click={less} />
        <MiniButton text="+" x={beside} width={step} click={more} />
        {ends && <MiniButton text="最小" x={-outside} width={86} click={least} />}
        {ends && <MiniButton text="最大" x={outside} width={86} click={most} />}
      </node>
      <edit
        bind={number}
        label={text}
        frame="panel-well"
        width={field}
        height={72}
        digits
        maxLength={DIGITS}
        fontSize={42}
        textColor={look.body.color}
      >
        <label
          bind={text}
          left={8}
          right={8}
          height={56}
          align="center"
          overflow="clamp"
          {...look.value}
          fontSize={42}
        />
      </edit>
    </node>
  );
};
