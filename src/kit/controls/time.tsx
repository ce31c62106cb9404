import { type Label, type NodeProps, ref, type Slot, use, type WidgetProps } from '../../engine';
import { look } from '../text';
import { countdown } from './countdown';

interface CountdownProps extends Omit<WidgetProps<Label>, 'bind'> {
  bind: Slot<countdown>;
  inWords?: boolean;
}

/** The time that is left, as text of any look. The script starts it with `countTo`. */
export const Countdown = ({ bind, inWords, ...rest }: CountdownProps) => {
  const time = ref<Label>();
  return (
    <label bind={time} {...rest}>
      {use(countdown, { bind, lbTime: time, inWords })}
    </label>
  );
};

interface TimeRibbonProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<countdown>;
  /** Says what the time is left for. */
  caption?: string;
}

/** The same on a red ribbon, over pictures. */
export const TimeRibbon = ({ bind, caption, ...rest }: TimeRibbonProps) => (
  <layout
    frame="ribbon-time"
    type="horizontal"
    spacingX={6}
    padLeft={54}
    padRight={46}
    padTop={9}
    padBottom={13}
    {...rest}
  >
    {!!caption && <label {...look.scene} string={caption} />}
    <Countdown bind={bind} inWords {...look.scene} />
  </layout>
);
