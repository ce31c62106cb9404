import type { Button, WidgetProps } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';

interface SampleTabProps extends Pick<WidgetProps<Button>, 'node' | 'frame' | 'width' | 'height'> {
  /** The frame of the one that is chosen. */
  on: string;
  textY: number;
}

/** The tabs of a `common_button_unit` are copies of it. */
export const SampleTab = ({ on, textY, ...rest }: SampleTabProps) => (
  <button zoom={1} active={false} {...rest}>
    <node frame={on} {...full} active={false} />
    <label
      name="txtName"
      {...look.tabOff}
      centerY={textY}
      left={6}
      right={6}
      height={40}
      align="center"
      overflow="shrink"
    />
    <Badge id={0} />
  </button>
);
