import { prefab } from '../../../engine';
import { common_dress_sys } from './common_dress_sys';
import { ExteriorPage } from './exterior_page';

export default prefab(common_dress_sys, ui => (
  <ExteriorPage ui={ui} scale={2.7}>
    <node node={ui.ndAnime} />
  </ExteriorPage>
));
