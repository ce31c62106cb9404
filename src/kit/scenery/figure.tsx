import { type Holder, type NodeProps, type Slot, type Sprite, use } from '../../engine';
import { breathing } from './breathing';

/** Of the pictures: their size, and the room below the feet. */
const PICTURE = { size: 0.524, belowFeet: 33.5 };

interface FigureProps extends Omit<NodeProps, 'name' | 'scale'>, Holder {
  /** Somebody of content/art: a hero, a soldier, one of the people. Without it the script gives the picture. */
  name?: string;
  /** Against the drawing, which is some 480 high. */
  size: number;
  /** To the left. */
  mirrored?: boolean;
  after?: number;
  sprite?: Slot<Sprite>;
}

/** Somebody who stands in a scene, his feet where the node is. */
export const Figure = ({ name, size, mirrored, after, sprite, children, ...rest }: FigureProps) => {
  const scale = size / PICTURE.size;
  return (
    <node {...rest}>
      <sprite
        bind={sprite}
        frame={name && `bookfigure/${name}`}
        anchor={[0.5, 0]}
        y={-PICTURE.belowFeet * scale}
        scale={[mirrored ? -scale : scale, scale]}
      >
        {use(breathing, { after })}
      </sprite>
      {children}
    </node>
  );
};
