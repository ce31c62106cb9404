import { prefab } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Heading, Panel, Plate } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { NamedCost } from '../../../kit/things/costs';
import { NowNext } from '../../../kit/values/steps';
import { RuleButton, Window } from '../../../kit/window';
import { FREE_DRAW } from './badges';
import { card_corps_sys } from './card_corps_sys';
import troop from './corp_item_unit.prefab';
import { DrillGround } from './drill_ground';

const BUTTON = { width: 228, height: 84, top: 386 };

export default prefab(card_corps_sys, ui => (
  <Window view={ui} title="兵种" corner={<RuleButton click={ui.didClickRule} />}>
    <FramedScene picture="scene/muster" width={684} height={350} top={16} centerX={0} />
    <List bind={ui.svSlots} item={troop} horizontal spacing={8} width={668} height={380} top={30} centerX={0} />
    <TextButton role="silk" text="编队" {...BUTTON} left={12} click={ui.didClickChoose} />
    <TextButton role="silk" text="图鉴" {...BUTTON} centerX={0} click={ui.didClickBook} />
    <TextButton role="jade" text="招募" {...BUTTON} right={12} click={ui.didClickDraw}>
      <Badge id={FREE_DRAW} />
    </TextButton>
    <Panel top={514} bottom={12} centerX={0}>
      <Plate label={ui.lbLevel} width={320} height={76} top={-36} centerX={0} />
      <Heading text="兵种加成" top={58} />
      <NowNext bind={ui.troopStep} lines={2} top={104} centerX={0} />
      <Heading text="全体武将加成" top={222} />
      <NowNext bind={ui.heroStep} lines={2} top={268} centerX={0} />
      <DrillGround node={ui.ndTop} width={652} height={246} top={388} />
      <NamedCost bind={ui.cost} width={320} top={408} centerX={0} />
      <TextButton node={ui.ndRaise} role="main" text="升级" bottom={40} centerX={0} quick click={ui.didClickLevelUp} />
    </Panel>
  </Window>
));
