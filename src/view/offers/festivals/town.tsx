import { use } from '../../../engine';
import { Mirrored } from '../../../kit/scenery/landscape';
import { lantern_strings } from './lantern_strings';

/** As wide as the widest windows show more than a page. */
const BESIDE = -120;
/** Of the bare ground before its houses so much stays below the page. */
const GROUND = 90;
const TOWN = { width: 800, height: 511 };

/** The town that celebrates, below what leaves room on a page. */
export const Town = () => (
  <node left={BESIDE} right={BESIDE} top={0} bottom={0} clips>
    <node {...TOWN} bottom={-GROUND} centerX={0}>
      <Mirrored picture="scene/festival-town" {...TOWN} />
      <node>
        {use(lantern_strings)}
        <Mirrored picture="scene/festival-lanterns" {...TOWN} />
      </node>
    </node>
  </node>
);
