import { type Holder, type NodeProps, ref, type Slot, use } from '../../../engine';
import { Press } from '../../../kit/button';
import { look } from '../../../kit/text';
import { wear_all } from './wear_all';

interface WearAllProps extends Pick<NodeProps, 'left' | 'top' | 'bottom'>, Holder {
  bind: Slot<wear_all>;
}

/** Fills all empty slots of a hero at one tap. While there is nothing to put on, its children stand there. */
export const WearAll = ({ bind, children, ...rest }: WearAllProps) => {
  const [button, caption] = [ref(), ref()];
  return (
    <node width={88} height={88} {...rest}>
      {use(wear_all, { bind, ndButton: button, ndCaption: caption })}
      <node node={caption}>{children}</node>
      <Press node={button} frame="btn-mini" width={88} height={84}>
        <label {...look.buttonSilk} fontSize={23} lineHeight={28} y={2} align="center" string={'一键\n穿戴'} />
        <node frame="badge" right={-8} top={-14} />
      </Press>
    </node>
  );
};
