import { use } from '../../engine';
import { HEADER, NAVIGATION, WIDTH } from '../window';
import { cover_screen } from './cover_screen';

interface BackdropProps {
  picture: string;
  /** Beyond that of the content it is seen in wide windows only. */
  width?: number;
}

/** Fills a window over the main tabs down to the screen's lower edge, however high that is. */
export const Backdrop = ({ picture, width = WIDTH }: BackdropProps) => (
  <node width={WIDTH} centerX={0} top={-HEADER} bottom={-NAVIGATION}>
    <sprite frame={picture} type="tiled" sizeMode="custom" width={width} height={1280} anchor={[0.5, 0]}>
      {use(cover_screen)}
    </sprite>
  </node>
);
