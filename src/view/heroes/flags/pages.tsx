import { type Label, ref, type Slot, use } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Heading } from '../../../kit/panel';
import type { progress_bar } from '../../../kit/progress_bar';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { ENOUGH, look } from '../../../kit/text';
import { NamedCost } from '../../../kit/things/costs';
import type { price_tag } from '../../../kit/things/price_tag';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import type { now_next } from '../../../kit/values/now_next';
import { NowNext } from '../../../kit/values/steps';
import { FlagItemCell } from './cells';
import { feeding_page } from './feeding_page';
import type { flag_item_unit } from './flag_item_unit';
import { level_page } from './level_page';
import { skill_page } from './skill_page';

const LINES = 5;
const MAIN = { role: 'main', centerX: 0, bottom: 16, height: 92 } as const;
/** What it costs, right above it. */
const COST = { width: 320, centerX: 0, bottom: 108 } as const;

interface LevelPageProps {
  bind: Slot<level_page>;
  activate: Click;
  raise: Click;
}

export const LevelPage = ({ bind, activate, raise }: LevelPageProps) => {
  const [heading, total] = [ref<Label>(), ref<Label>()];
  const step = ref<now_next>();
  const [byLevel, byFeeding] = [ref<attribute_list>(), ref<attribute_list>()];
  const cost = ref<price_tag>();
  const [activateNode, raiseNode] = [ref(), ref()];
  const parts = { lbHeading: heading, step, lbTotal: total, byLevel, byFeeding, cost };
  return (
    <node {...full}>
      {use(level_page, { bind, ...parts, ndActivate: activateNode, ndRaise: raiseNode })}
      <Heading label={heading} top={16} />
      <NowNext bind={step} lines={LINES} top={56} centerX={0} />
      <Heading label={total} top={284} />
      {[
        { text: '升级', list: byLevel },
        { text: '祭旗', list: byFeeding },
      ].map(({ text, list }, place) => (
        <node frame="row" width={654} height={48} top={326 + 54 * place} centerX={0}>
          <label {...look.heading} fontSize={26} left={18} centerY={1} string={text} />
          <Attributes bind={list} role="total" columns={4} width={540} left={96} top={6} />
        </node>
      ))}
      <NamedCost bind={cost} {...COST} />
      <TextButton node={activateNode} text="激活" {...MAIN} click={activate} />
      <TextButton node={raiseNode} text="升级" {...MAIN} quick click={raise} />
    </node>
  );
};

interface SkillPageProps {
  bind: Slot<skill_page>;
  raise: Click;
  give: Click;
}

const COLUMN = { left: 202, width: 470 };

export const SkillPage = ({ bind, raise, give }: SkillPageProps) => {
  const [gain, next, chance, item] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  const cost = ref<price_tag>();
  const raiseNode = ref();
  const middle = ref<flag_item_unit>();
  const labels = { lbGain: gain, lbNext: next, lbChance: chance, lbItem: item };
  return (
    <node {...full}>
      {use(skill_page, { bind, ...labels, cost, ndRaise: raiseNode, middle })}
      <Heading text="提升战技" top={16} />
      <node frame="panel-well" {...COLUMN} height={52} top={64}>
        <layout type="horizontal" align="center" spacingX={14} left={18} centerY={0}>
          <label bind={gain} {...look.value} />
          <label bind={next} {...look.value} color={ENOUGH} />
        </layout>
      </node>
      <label bind={chance} {...look.note} left={222} top={118} />
      <NamedCost bind={cost} left={202} width={470} top={146} />
      <TextButton node={raiseNode} text="升级" width={300} left={287} top={222} quick click={raise} />
      <Heading text="授予技能" top={344} />
      <FlagItemCell bind={middle} size={140} left={36} top={404} />
      <node frame="row" {...COLUMN} height={128} top={416}>
        <label
          bind={item}
          left={18}
          centerY={0}
          width={264}
          height={100}
          overflow="shrink"
          {...look.note}
          fontSize={22}
          lineHeight={32}
        />
        <TextButton role="jade" text="授予" width={156} height={80} right={16} centerY={0} click={give} />
      </node>
    </node>
  );
};

interface FeedingPageProps {
  bind: Slot<feeding_page>;
  feed: Click;
}

export const FeedingPage = ({ bind, feed }: FeedingPageProps) => {
  const level = ref<Label>();
  const step = ref<now_next>();
  const [feedNode, top] = [ref(), ref()];
  const progress = ref<progress_bar>();
  const cost = ref<price_tag>();
  return (
    <node {...full}>
      {use(feeding_page, { bind, lbLevel: level, step, ndFeed: feedNode, ndTop: top, progress, cost })}
      <Heading label={level} top={16} />
      <NowNext bind={step} lines={LINES} top={64} centerX={0} />
      <node node={feedNode} {...full}>
        <ProgressBar bind={progress} width={640} height={36} top={316} centerX={0} />
        <NamedCost bind={cost} {...COST} />
        <TextButton text="祭旗" {...MAIN} click={feed} />
      </node>
      <FramedScene node={top} picture="scene/altar" width={652} height={288} top={300} centerX={0} />
    </node>
  );
};
