/** As wide as narrow windows show more than a page. */
const BESIDE = -40;
/** Of the bare ground before its houses so much stays below the page. */
const GROUND = 90;

/** The town that celebrates, below what leaves room on a page. */
export const Town = () => (
  <node left={BESIDE} right={BESIDE} top={0} bottom={0} clips>
    <node frame="scene/festival-town" width={800} height={511} bottom={-GROUND} centerX={0} />
  </node>
);
