import { prefab, use } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Plate } from '../../../kit/panel';
import { breathing } from '../../../kit/scenery/breathing';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { RuleButton, Window } from '../../../kit/window';
import { copy_weapon_sys } from './copy_weapon_sys';
import row from './copy_weapon_unit.prefab';
import tab from './copy_weaponTab_unit.prefab';

const heads = [
  { text: '排名', x: -284 },
  { text: '名字', x: -180 },
  { text: '进度', x: 110 },
  { text: '用时', x: 262 },
];

export default prefab(copy_weapon_sys, ui => (
  <Window view={ui} title="试剑台" tabbed back={ui.close} corner={<RuleButton click={ui.didClickRule} />}>
    <List bind={ui.svLevels} item={tab} horizontal spacing={4} width={696} height={112} top={-6} centerX={0} />
    <FramedScene
      picture="scene/trial"
      width={684}
      height={326}
      top={124}
      centerX={0}
      front={<Plate label={ui.txtName} width={260} height={70} bottom={-18} centerX={0} />}
    >
      <node frame="glow" y={40} width={420} height={420}>
        {use(turning, { seconds: 12 })}
      </node>
      <sprite bind={ui.spWeapon} sizeMode="custom" y={28} width={250} height={250}>
        {use(breathing)}
      </sprite>
      <RoundIcon node={ui.ndFirstReward} icon="chest" text="首通奖励" right={6} top={4} click={ui.didClickFirReward} />
      <RoundIcon icon="icon-quest" text="每层奖励" right={6} top={110} click={ui.didClickReward} />
    </FramedScene>
    <node frame="panel-lacquer" width={692} top={464} bottom={128} centerX={0}>
      {heads.map(({ text, x }) => (
        <label {...look.onDark} x={x} top={16} string={text} />
      ))}
      <List bind={ui.svRanks} item={row} spacing={2} width={672} top={46} bottom={86} centerX={0} />
      <List bind={ui.svOwn} item={row} width={672} height={74} bottom={10} centerX={0} />
    </node>
    <node node={ui.ndButtons} left={0} right={0} bottom={0} height={120}>
      <layout type="horizontal" align="center" spacingX={12} left={36} centerY={0}>
        <label {...look.scene} string="次数" />
        <label bind={ui.txtCount} {...look.accent} fontSize={32} />
      </layout>
      <TextButton role="main" text="挑战" width={256} height={88} centerX={0} centerY={0} click={ui.didClickBattle} />
      <node node={ui.ndSweep} right={14} top={0} width={180} height={116}>
        <Price onDark bind={ui.sweepPrice} size={32} top={0} centerX={0} />
        <TextButton role="jade" text="扫荡" width={180} height={72} bottom={6} click={ui.didClickQuickbattle} />
      </node>
    </node>
    <label bind={ui.txtLocked} {...look.scene} fontSize={26} color="#f3ddb0" bottom={44} centerX={0} />
  </Window>
));
