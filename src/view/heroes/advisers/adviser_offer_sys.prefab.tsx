import { prefab, ref, type Slot, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { NamedCost } from '../../../kit/things/costs';
import { ItemCell } from '../../../kit/things/item';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import { RuleButton } from '../../../kit/window';
import { adviser_offer_sys } from './adviser_offer_sys';
import type { adviser_skill } from './adviser_skill';
import { adviserLeft } from './adviserLeft';
import { AdviserScroll } from './scroll';
import { SkillLine } from './skill_line';

const PANEL = { width: 260, height: 470 };
const SKILLS = [198, 332];

interface LinesProps {
  bind: Slot<adviserLeft>;
  title: string;
  /** Not kept yet. */
  isNew?: boolean;
}

const Lines = ({ bind, title, isNew }: LinesProps) => {
  const gains = ref<attribute_list>();
  const skills = SKILLS.map(() => ref<adviser_skill>());
  const rules = SKILLS.map(() => ref());
  return (
    <node frame={isNew ? 'panel-gain' : 'panel-well'} {...PANEL}>
      {use(adviserLeft, { bind, gains, skills, ndRules: rules })}
      <label {...look.heading} fontSize={28} string={title} top={12} centerX={0} />
      <Attributes bind={gains} role={isNew ? 'gain' : 'plain'} columns={1} width={240} top={52} centerX={0} />
      {SKILLS.map((top, i) => (
        <>
          <node node={rules[i]} frame="rule" width={228} height={12} top={top - 8} centerX={0} />
          <SkillLine bind={skills[i]} width={260} lines={3} top={top} left={-8} />
        </>
      ))}
    </node>
  );
};

export default prefab(adviser_offer_sys, ui => (
  <Popup view={ui} title="军师洗炼" height={1010}>
    <node frame="panel-lacquer" width={530} height={202} top={52} centerX={0}>
      <AdviserScroll bind={ui.scroll} scale={0.8} x={-176} />
      <label bind={ui.lbSure} {...look.onDark} left={170} top={22} width={340} height={32} overflow="shrink" />
      <ProgressBar bind={ui.round} role="gold" width={340} height={34} left={170} top={64} />
      <label bind={ui.lbRefined} {...look.onDark} left={170} top={132} />
      <TextButton role="silk" text="图鉴" width={104} height={72} right={88} top={112} click={ui.didClickBook} />
      <RuleButton size={72} right={12} top={112} click={ui.didClickRule} />
    </node>
    <layout type="horizontal" spacingX={12} top={270} centerX={0}>
      <Lines bind={ui.now} title="当前属性" />
      <Lines bind={ui.next} title="新属性" isNew />
    </layout>
    <node width={530} height={92} top={754} centerX={0}>
      <ItemCell bind={ui.special} size={92} left={0} click={ui.didClickItem}>
        <node node={ui.ndAdd} frame="add" width={52} height={52} />
        <node node={ui.ndChosen} frame="check-on" width={36} height={36} right={-4} top={-4} active={false} />
      </ItemCell>
      <button width={136} height={92} left={100} zoom={1} click={ui.didClickNoChooseItem}>
        <label bind={ui.lbSpecial} {...look.value} fontSize={25} left={4} y={18} />
        <label bind={ui.lbHint} {...look.note} left={4} y={-20} />
      </button>
      <NamedCost bind={ui.cost} width={288} right={0} centerY={0} />
    </node>
    <layout type="horizontal" align="center" spacingX={14} bottom={46} centerX={0}>
      <TextButton node={ui.ndSave} role="jade" text="保存" width={206} click={ui.didClickSave} />
      <TextButton role="main" text="洗炼" width={310} height={98} click={ui.didClickClear} />
    </layout>
  </Popup>
));
