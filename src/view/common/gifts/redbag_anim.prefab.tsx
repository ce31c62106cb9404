import { prefab } from '../../../engine';
import { redbag_anim } from './redbag_anim';

export default prefab(redbag_anim, ui => (
  <node left={0} right={0} top={0} bottom={0}>
    <button node={ui.ndRedBag} y={750} width={150} height={150} click={ui.getRedBag}>
      <node frame="glow" width={210} height={210} />
      <node frame="ico-red-packet" rotation={-10} />
    </button>
  </node>
));
