import type { Holder } from '../../../engine';
import { HEADER, WIDTH } from '../../../kit/window';

const HEIGHT = 1280 - HEADER;

interface HallProps extends Holder {
  picture: string;
  /** Colour of the floor, which goes on below the picture in a high window. */
  floor: string;
}

/** A room that fills a window below its title; wide windows see its walls go on as in a mirror. */
export const Hall = ({ picture, floor, children }: HallProps) => (
  <>
    <fill width={3 * WIDTH} top={0} bottom={0} centerX={0} color={floor} />
    <node width={WIDTH} height={HEIGHT} top={0} centerX={0}>
      {[-WIDTH, WIDTH, 0].map(x => (
        <node frame={picture} width={WIDTH} height={HEIGHT} x={x} scale={[x ? -1 : 1, 1]} />
      ))}
      {children}
    </node>
  </>
);
