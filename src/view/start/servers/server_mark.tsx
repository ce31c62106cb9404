import { BaseComponent } from '../../../core/component/base_component';
import { type NodeProps, ref, register, type Slot, type Sprite, use } from '../../../engine';

const BY_STATE: Record<number, string> = { [-1]: 'busy', [-2]: 'busy', [-4]: 'closed' };

/** How a server is doing: new, busy, under maintenance, or opening later. */
export class server_mark extends BaseComponent {
  spMark!: Sprite;

  /** Above 0 the state is the time at which the server opens. */
  setState(state: number): void {
    const mark = state > 0 ? 'soon' : (BY_STATE[Math.trunc(state)] ?? 'new');
    // pictures of other states are none that the first page has to wait for
    this.autoSetSprite(this.spMark, `art/login/state-${mark}`);
  }
}

register(server_mark);

interface ServerMarkProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<server_mark>;
}

export const ServerMark = ({ bind, ...rest }: ServerMarkProps) => {
  const mark = ref<Sprite>();
  return (
    <node width={64} height={36} {...rest}>
      {use(server_mark, { bind, spMark: mark })}
      <sprite bind={mark} />
    </node>
  );
};
