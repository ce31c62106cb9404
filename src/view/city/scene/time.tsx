import {
  type Button,
  type Holder,
  type Node,
  ref,
  type Slot,
  type Source,
  use,
  type WidgetProps,
} from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import type { progress_bar } from '../../../kit/progress_bar';
import { time_bar } from './time_bar';

type TimeBarProps = Omit<Parameters<typeof ProgressBar>[0], 'bind'> &
  Holder & {
    bind: Slot<time_bar>;
    /** What is seen only while it counts: without it the bar alone. */
    shown?: Source<Node>;
  };

/** How much time is left. The script starts it with `countTo`. */
export const TimeBar = ({ bind, shown, x, y, children, ...rest }: TimeBarProps) => {
  const bar = ref<progress_bar>();
  const own = ref();
  return (
    <node x={x} y={y}>
      {use(time_bar, { bind, ndTime: shown ?? own, bar })}
      <node node={own} active={!!shown}>
        <ProgressBar bind={bar} {...rest} />
        {children}
      </node>
    </node>
  );
};

/** Leads to what ends an upgrade sooner. */
export const SpeedButton = (props: WidgetProps<Button>) => (
  <button width={72} height={72} {...props}>
    <node frame="btn-round" width={62} height={62}>
      <node frame="city-clock" width={36} height={40} />
    </node>
  </button>
);
