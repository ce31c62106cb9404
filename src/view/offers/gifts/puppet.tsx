import { type NodeProps, use } from '../../../engine';
import { breathing } from '../../../kit/scenery/breathing';

interface PuppetProps extends Omit<NodeProps, 'name'> {
  name: string;
  mirrored?: boolean;
  after?: number;
}

/** A hero of a shadow play, his feet where the node is. */
export const Puppet = ({ name, mirrored, after, ...rest }: PuppetProps) => (
  <node {...rest}>
    <sprite
      frame={`bookfigure/${name}`}
      color="#3a140c"
      anchor={[0.5, 0]}
      y={-20}
      scale={[mirrored ? -0.58 : 0.58, 0.58]}
    >
      {use(breathing, { after })}
    </sprite>
  </node>
);
