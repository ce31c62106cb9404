/*
 * Lays out the news of how a siege has ended: a banner with the country's character and its
 * capital, a ribbon with the outcome, then the mark of the side and a line of words.
 */
import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { fight_result_sys } from './fight_result_sys';

/**
 * The burst has a node of its own around it, so that the script can switch it off after a defeat.
 * It comes first and so lies behind the banner.
 */
export default prefab(fight_result_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <node node={ui.ndBurst}>
        <Burst y={130} />
      </node>
      <sprite bind={ui.spBanner} y={115} scale={0.533} />
      <label bind={ui.txtCountry} y={242} {...look.heading} fontSize={58} />
      <sprite bind={ui.spCapital} y={60} scale={0.7} />
      <sprite bind={ui.spRibbon} frame="banner-top" y={-140} scale={1.2} />
      <label bind={ui.txtOutcome} y={-129} {...look.windowTitle} fontSize={60} />
      <sprite bind={ui.spSide} y={-276} />
      <label bind={ui.txtWords} y={-354} {...look.scene} fontSize={30} />
      <label bind={ui.txtUnderCloseTips} y={-424} {...look.scene} fontSize={25} />
    </node>
  </node>
));
