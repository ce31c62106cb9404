/*
 * Builds the page that announces a festival's rewards for payments: a framed scene whose front
 * carries a gift picture, a cloth with three labels and a countdown, and a sign on either side.
 * The nodes are bound to halloween_recharge_sys, which swaps their frames by the look and fills in
 * the texts.
 */
import { prefab } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { halloween_recharge_sys } from './halloween_recharge_sys';

const LINES = [
  { fontSize: 44, top: 56 },
  { fontSize: 30, top: 126 },
  { fontSize: 30, top: 172 },
];
/**
 * Factors for x: multiplied by 302 they put the signs at -302 and 302, equally far from the
 * centre.
 */
const SIGNS = [-1, 1];
/** What the pictures of places have above. */
const HIGHER = 320;

export default prefab(halloween_recharge_sys, ui => (
  <node {...full}>
    <FramedScene
      sprite={ui.spPlace}
      width={684}
      height={902}
      grows={HIGHER}
      top={6}
      centerX={0}
      front={
        <>
          <node frame="festival-gifts" width={504} height={245} centerX={0} bottom={22} />
          <sprite bind={ui.spCloth} frame="festival-cloth-1" width={580} height={322} centerX={0} top={8}>
            {LINES.map((line, i) => (
              <label bind={ui.lbLines[i]} {...look.plate} {...line} centerX={0} />
            ))}
            <TimeRibbon bind={ui.time} caption="剩余时间：" centerX={0} top={222} />
          </sprite>
          {SIGNS.map((side, i) => (
            <sprite bind={ui.spSigns[i]} frame="festival-sign-1" x={side * 302} top={106} />
          ))}
        </>
      }
    />
  </node>
));
