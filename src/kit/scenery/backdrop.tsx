import { HEADER, NAVIGATION, WIDTH } from '../window';
import { Landscape, type LandscapeProps, Vista } from './landscape';

/** The whole screen behind a window over the main tabs. */
const screen = { width: WIDTH, centerX: 0, top: -HEADER, bottom: -NAVIGATION } as const;

/** Fills a window over the main tabs down to the screen's lower edge, however high that is. */
export const Backdrop = (land: Pick<LandscapeProps, 'picture' | 'front' | 'children'>) => (
  <node {...screen}>
    <Landscape {...land} />
  </node>
);

/** As high as any phone. */
const HIGHEST = 1720;

/** The same with a picture that hangs from the upper edge, and was drawn for the highest windows. */
export const HighBackdrop = ({ picture, ground }: { picture: string; ground: string }) => (
  <node {...screen}>
    <Vista picture={picture} height={HIGHEST} ground={ground} />
  </node>
);
