import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { Seal } from '../../../kit/offers/stamps';
import { Plate } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { endless_change_unit } from './endless_change_unit';
import unit from './endless_trial_unit.prefab';

const left = { x: -156 };
const right = { x: 134 };

export default prefab(endless_change_unit, ui => (
  <node {...full}>
    <FramedScene picture="scene/endless" width={658} height={426} top={14} centerX={0}>
      <Plate label={ui.lbFloor} width={220} height={68} y={20} />
      <label bind={ui.lbRise} {...look.accent} fontSize={40} />
    </FramedScene>
    <Few bind={ui.heroes} item={unit} width={660} spacingX={7} top={460} centerX={0} />
    <node height={120} width={692} bottom={46} centerX={0}>
      <label bind={ui.lbFallen} width={620} align="center" {...look.body} fontSize={28} />
      <node node={ui.ndFirst} active={false}>
        <TextButton text="武将" role="silk" {...left} click={ui.didClickHeroes} />
        <TextButton text="出战" role="main" {...right} click={ui.didClickAttack} />
      </node>
      <TextButton node={ui.ndSweep} text="扫荡" role="jade" {...left} active={false} click={ui.didClickSweep} />
      <TextButton node={ui.ndGoOn} text="继续挑战" role="main" active={false} click={ui.didClickGoOn} />
      <node node={ui.ndCleared} scale={1.6} active={false}>
        <Seal text="已通关" />
      </node>
    </node>
  </node>
));
