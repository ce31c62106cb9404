/** As wide as the widest windows show more than a page. */
const BESIDE = -120;
/** Of the bare ground before its houses so much stays below the page. */
const GROUND = 90;
const TOWN = { width: 800, height: 511 };
/** It goes on beside the page, as in a mirror. */
const PARTS = [-1, 0, 1];

/** The town that celebrates, below what leaves room on a page. */
export const Town = () => (
  <node left={BESIDE} right={BESIDE} top={0} bottom={0} clips>
    {PARTS.map(place => (
      <node
        frame="scene/festival-town"
        {...TOWN}
        bottom={-GROUND}
        centerX={place * TOWN.width}
        scale={[place ? -1 : 1, 1]}
      />
    ))}
  </node>
);
