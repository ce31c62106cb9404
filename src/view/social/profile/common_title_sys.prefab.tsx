import { prefab } from '../../../engine';
import { common_title_sys } from './common_title_sys';
import { ExteriorPage } from './exterior_page';

const TITLE = { y: 235, width: 340, height: 142 };
/** Of the animation, whose title is as large as over a head. */
const LARGE = 1.97;

export default prefab(common_title_sys, ui => (
  <ExteriorPage ui={ui} scale={2.4}>
    <sprite bind={ui.spTitle} sizeMode="custom" {...TITLE} />
    <node node={ui.ndAnime} y={TITLE.y - 8} scale={LARGE} />
  </ExteriorPage>
));
