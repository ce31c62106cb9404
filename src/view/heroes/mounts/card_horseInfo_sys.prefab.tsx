import { prefab } from '../../../engine';
import { Window } from '../../../kit/window';
import { card_horseInfo_sys } from './card_horseInfo_sys';
import { Info } from './info';
import { Steed } from './steed';

export default prefab(card_horseInfo_sys, ui => (
  <Window view={ui} title="坐骑" titleLabel={ui.lbTitle}>
    <Steed bind={ui.scene} low top={10} />
    <Info bind={ui.info} detailed bottom={24} />
  </Window>
));
