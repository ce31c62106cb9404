/*
 * Places the envelope at y 750, where its fall begins. The button itself moves, so it can be
 * tapped on the way.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { redbag_anim } from './redbag_anim';

export default prefab(redbag_anim, ui => (
  <node {...full}>
    <button node={ui.ndRedBag} y={750} width={150} height={150} click={ui.getRedBag}>
      <node frame="glow" width={210} height={210} />
      <node frame="ico-red-packet" rotation={-10} />
    </button>
  </node>
));
