import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import spoils from './fight_hjreward_unit.prefab';
import { fight_huangjin_sys } from './fight_huangjin_sys';

const WIDTH = 546;

export default prefab(fight_huangjin_sys, ui => (
  <Popup view={ui} title="黄巾战利品" height={672}>
    <FramedScene picture="scene/turban-camp" width={WIDTH} height={236} top={60} centerX={0}>
      <Figure name="huangjin" size={0.26} x={-204} bottom={20} />
      <Figure name="zhangjiao" size={0.32} x={188} bottom={20} mirrored after={0.6} />
    </FramedScene>
    <List bind={ui.svSpoils} item={spoils} horizontal spacing={6} maxWidth={WIDTH} height={176} top={320} centerX={0} />
    <label {...look.note} top={508} centerX={0} string="击败占据城池的黄巾军，即得其战利品" />
    <TextButton
      node={ui.ndGet}
      text="一键领取"
      width={264}
      height={84}
      bottom={38}
      centerX={0}
      click={ui.didClickOneGet}
    />
  </Popup>
));
