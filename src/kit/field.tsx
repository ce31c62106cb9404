import type { Edit, WidgetProps } from '../engine';
import { look } from './text';

/** A line for the player to write in, on silk. */
export const Field = (props: WidgetProps<Edit>) => (
  <edit frame="panel-well" width={460} height={76} fontSize={28} textColor={look.body.color} {...props} />
);
