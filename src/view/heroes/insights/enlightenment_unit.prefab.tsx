import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { NamedCost } from '../../../kit/things/costs';
import { SkillWords } from '../../../kit/things/skill';
import { Attributes } from '../../../kit/values/attributes';
import enlightenment_iten_unit from './enlightenment_iten_unit.prefab';
import { enlightenment_unit } from './enlightenment_unit';

/** In a high window. */
const HIGHER = 400;
const COLUMN = { width: 204, height: 174 };
const LINES = { columns: 1, width: 190, left: 10, top: 8, spacingY: 6 };

export default prefab(enlightenment_unit, ui => (
  <node width={532} height={1050} top={20} centerX={0} grows={HIGHER}>
    <FramedScene
      picture="scene/insight-night"
      width={520}
      height={178}
      top={6}
      centerX={0}
      front={<label bind={ui.lbTitle} {...look.scene} fontSize={30} top={6} centerX={0} />}
    >
      <List
        bind={ui.svInsights}
        item={enlightenment_iten_unit}
        horizontal
        spacing={5}
        padding={17}
        width={516}
        height={126}
        y={-22}
      />
    </FramedScene>
    <node node={ui.ndNext} width={532} height={COLUMN.height} top={204}>
      <node frame="arrow-next" y={-16} />
      <node frame="panel-gain" {...COLUMN} right={0}>
        <Attributes bind={ui.next} role="next" arrows={5} {...LINES} />
      </node>
    </node>
    <label bind={ui.lbLevel} {...look.heading} top={226} centerX={0} />
    <node node={ui.ndNow} frame="panel-well" {...COLUMN} top={204}>
      <Attributes bind={ui.now} role="short" {...LINES} />
    </node>
    <NamedCost bind={ui.levelCost} width={262} left={0} top={392} />
    <TextButton role="silk" text="商店" width={122} height={74} left={270} top={391} click={ui.didClickBuy} />
    <TextButton role="jade" text="升级" width={134} height={74} right={0} top={391} quick click={ui.didClickLevelUp} />
    <TabBar
      bind={ui.skillTabs}
      tabs={['普通技能', '专属技能']}
      kind="silk"
      choose={ui.didClickSkill}
      width={532}
      left={0}
      top={486}
    />
    <SkillWords bind={ui.skillNow} frame="panel-well" height={112} top={572} centerX={0} />
    <SkillWords bind={ui.skillNext} frame="panel-gain" height={112} top={696} centerX={0} />
    <node frame="arrow-next" rotation={90} scale={0.6} right={20} top={660} />
    <NamedCost bind={ui.rankCost} width={352} bottom={148} centerX={0} />
    <layout type="horizontal" align="center" spacingX={18} bottom={30} centerX={0}>
      <TextButton node={ui.ndReset} role="silk" text="卸下" width={170} click={ui.didClickReset} />
      <TextButton node={ui.ndRank} text="升阶" click={ui.didClickRank} />
      <TextButton node={ui.ndDress} text="佩戴" click={ui.didClickDress} />
      <TextButton node={ui.ndActivate} text="激活" click={ui.didClickRank} />
    </layout>
  </node>
));
