import { HEADER, NAVIGATION, WIDTH } from '../window';
import { Landscape } from './landscape';

/** Fills a window over the main tabs down to the screen's lower edge, however high that is. */
export const Backdrop = ({ picture }: { picture: string }) => (
  <node width={WIDTH} centerX={0} top={-HEADER} bottom={-NAVIGATION}>
    <Landscape picture={picture} />
  </node>
);
