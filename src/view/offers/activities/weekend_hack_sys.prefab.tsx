/*
 * Lays the weekend scenery behind the shared window's tabs and pages.
 */
import { prefab } from '../../../engine';
import { WIDTH } from '../../../kit/window';
import { WeekendWindow } from './activity_window';
import { weekend_hack_sys } from './weekend_hack_sys';

/** The street goes on beside the content, as in a mirror. */
const STREETS = [-1, 0, 1];

/**
 * The places put the pictures at -WIDTH, 0 and WIDTH. The outer two are flipped, so equal edges
 * meet at each seam.
 */
export default prefab(weekend_hack_sys, ui => (
  <WeekendWindow ui={ui}>
    {STREETS.map(place => (
      <sprite
        frame="scene/weekend"
        sizeMode="custom"
        x={place * WIDTH}
        top={0}
        bottom={0}
        width={WIDTH}
        scale={[place ? -1 : 1, 1]}
      />
    ))}
    <sprite frame="header" type="tiled" width={3 * WIDTH} top={0} height={96} />
  </WeekendWindow>
));
