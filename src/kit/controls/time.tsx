import {
  type Holder,
  type Label,
  type Node,
  type NodeProps,
  ref,
  type Slot,
  type Source,
  use,
  type WidgetProps,
} from '../../engine';
import { look } from '../text';
import { countdown } from './countdown';

interface CountdownProps extends Omit<WidgetProps<Label>, 'bind'> {
  bind: Slot<countdown>;
  inWords?: boolean;
  caption?: Source<Node>;
}

/** The time that is left, as text of any look. The script starts it with `countTo`. */
export const Countdown = ({ bind, inWords, caption, ...rest }: CountdownProps) => {
  const time = ref<Label>();
  return (
    <label bind={time} {...rest}>
      {use(countdown, { bind, lbTime: time, inWords, ndCaption: caption })}
    </label>
  );
};

/** Red, for a time over pictures. */
export const Ribbon = (props: Omit<NodeProps, 'width' | 'height'> & Holder) => (
  <layout
    frame="ribbon-time"
    type="horizontal"
    spacingX={6}
    padLeft={54}
    padRight={46}
    padTop={9}
    padBottom={13}
    {...props}
  />
);

interface TimeRibbonProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<countdown>;
  /** Says what the time is left for. */
  caption?: string;
}

/** The time that is left, in words. */
export const TimeRibbon = ({ bind, caption, ...rest }: TimeRibbonProps) => {
  const ndCaption = caption ? ref<Node>() : undefined;
  return (
    <Ribbon {...rest}>
      {!!caption && <label node={ndCaption} {...look.scene} string={caption} />}
      <Countdown bind={bind} inWords caption={ndCaption} {...look.scene} />
    </Ribbon>
  );
};
