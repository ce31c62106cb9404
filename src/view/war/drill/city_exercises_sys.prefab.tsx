import { Block, prefab, use } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { LowerBar, RuleButton, Window } from '../../../kit/window';
import { TriesLeft } from '../../common/counts/tries_left';
import { city_exercises_sys } from './city_exercises_sys';
import row from './city_exercises_unit.prefab';
import { MapPanel } from './map_panel';

export default prefab(city_exercises_sys, ui => (
  <Window view={ui} title="沙场演武" back={ui.didClickBack} corner={<RuleButton click={ui.didClickRule} />}>
    <FramedScene picture="scene/tent" height={304} top={14} centerX={0}>
      <Figure name="zhugeliang" size={0.4} x={-204} bottom={38} />
      <Figure name="zhaoyun" size={0.4} x={208} bottom={38} mirrored after={0.6} />
      <node frame="sand-table" y={-63} scale={0.93} />
    </FramedScene>
    <List bind={ui.vexaScoll} item={row} spacing={4} width={696} top={326} bottom={120} centerX={0} />
    <node node={ui.ndFight} {...full} active={false}>
      {use(Block)}
      <MapPanel />
    </node>
    <LowerBar>
      <TriesLeft bind={ui.txtNum} left={30} centerY={-4} />
      <label bind={ui.txtTips} {...look.scene} right={30} centerY={-4} />
    </LowerBar>
  </Window>
));
