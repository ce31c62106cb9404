import type { Holder } from '../../../engine';
import { full } from '../../../kit/full';
import { Vista } from '../../../kit/scenery/landscape';
import { WIDTH } from '../../../kit/window';

/** The tent begins behind the tabs, and ends in the dark. */
const TENT = { above: 110, height: 1100, foot: '#3a1030' };

/** A page of the revelry: what stands in its tent counts from below the tabs. */
export const RevelryPage = ({ children }: Holder) => (
  <node {...full}>
    <node left={0} right={0} top={-TENT.above} bottom={0}>
      <Vista picture="scene/revelry" height={TENT.height} ground={TENT.foot} />
    </node>
    <node width={WIDTH} centerX={0} top={0} bottom={0}>
      {children}
    </node>
  </node>
);
