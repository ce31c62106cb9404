import type { Label, NodeProps, Slot } from '../engine';
import { full } from './full';
import { look } from './text';

interface EmptyProps extends Omit<NodeProps, 'width' | 'height'> {
  /** A table for guests, a goose that brings letters, a drum that calls people. */
  picture: 'table' | 'goose' | 'drum';
  text: string;
  label?: Slot<Label>;
  onSilk?: boolean;
  /** Of the picture, as a part of the whole. */
  size?: number;
}

/** What stands where there is nothing yet: a picture and a line. */
export const Empty = ({ picture, text, label, onSilk, size = 1, ...rest }: EmptyProps) => (
  <node {...rest}>
    <node frame="fan" scale={size}>
      <node frame={`empty-${picture}`} y={-10} width={248} height={155} />
    </node>
    <label
      bind={label}
      y={-160 * size - 36}
      {...(onSilk ? look.note : look.tabOff)}
      font="body"
      fontSize={26}
      string={text}
    />
  </node>
);

interface LockedProps extends NodeProps {
  text?: string;
  label?: Slot<Label>;
}

/** Covers what is still closed, and tells what opens it. */
export const Locked = ({ text, label, ...rest }: LockedProps) => (
  <node {...full} {...rest}>
    <fill left={4} right={4} top={4} bottom={4} radius={10} color="#0f1a36" opacity={150} />
    <layout
      frame="tips"
      type="horizontal"
      align="center"
      spacingX={10}
      padLeft={60}
      padRight={60}
      padTop={14}
      padBottom={14}
    >
      <node frame="slot-lock" />
      <label bind={label} {...look.scene} string={text} />
    </layout>
  </node>
);
