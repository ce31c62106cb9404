import { Component, type Node, type NodeProps, ref, register, type Slot, use } from '../../../engine';

const MARKS = ['new', 'busy', 'closed', 'soon'] as const;
type Mark = (typeof MARKS)[number];

const BY_STATE: Record<number, Mark> = { [-1]: 'busy', [-2]: 'busy', [-4]: 'closed' };

/** How a server is doing: new, busy, under maintenance, or opening later. */
export class server_mark extends Component {
  ndMarks!: Node[];

  /** Above 0 the state is the time at which the server opens. */
  setState(state: number): void {
    const mark = state > 0 ? 'soon' : (BY_STATE[Math.trunc(state)] ?? 'new');
    this.ndMarks.forEach((node, i) => {
      node.active = MARKS[i] === mark;
    });
  }
}

register(server_mark);

interface ServerMarkProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<server_mark>;
}

export const ServerMark = ({ bind, ...rest }: ServerMarkProps) => {
  const marks = MARKS.map(() => ref());
  return (
    <node width={64} height={36} {...rest}>
      {use(server_mark, { bind, ndMarks: marks })}
      {MARKS.map((mark, i) => (
        <node node={marks[i]} frame={`login/state-${mark}`} active={false} />
      ))}
    </node>
  );
};
