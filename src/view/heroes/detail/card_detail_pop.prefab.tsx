import { type Label, type NodeProps, prefab, ref, type Slot, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { fit_width } from '../../../kit/fit_width';
import { CampSeal, StarRow } from '../../../kit/heroes/heroes';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Skill } from '../../../kit/things/skill';
import { Attributes } from '../../../kit/values/attributes';
import { card_detail_pop } from './card_detail_pop';
import { title_bonus, title_bonuses } from './title_bonuses';

const WIDTH = 540;
/** Of the figure, against how it stands in a talk. */
const FIGURE = 0.42;
const TEXT_LEFT = 214;
const TEXT_ROOM = WIDTH - TEXT_LEFT - 20;

const MainValue = ({ caption, value, ...rest }: { caption: string; value: Slot<Label> } & NodeProps) => (
  <node frame="panel-well" width={127} height={70} {...rest}>
    <label y={15} {...look.note} fontSize={22} string={caption} />
    <label
      bind={value}
      y={-13}
      width={117}
      height={36}
      align="center"
      overflow="shrink"
      {...look.value}
      fontSize={28}
    />
  </node>
);

const Bonuses = ({ bind }: { bind: Slot<title_bonuses> }) => {
  const line = ref();
  const [title, bonus] = [ref<Label>(), ref<Label>()];
  return (
    <layout type="grid" width={WIDTH + 1} spacingX={16}>
      {use(title_bonuses, { bind, ndBonus: line })}
      <node node={line} width={262} height={32} active={false}>
        {use(title_bonus, { lbTitle: title, lbBonus: bonus })}
        <label bind={title} left={6} {...look.value} fontSize={22} />
        <label bind={bonus} right={6} {...look.value} fontSize={22} />
      </node>
    </layout>
  );
};

export default prefab(card_detail_pop, ui => (
  <Popup view={ui} title="武将详情">
    <node frame="showcase" width={WIDTH} height={206}>
      <node node={ui.ndLight} frame="showcase-light" left={9} top={10} width={280} height={182} />
      <node left={10} top={9} width={210} height={184} clips>
        <sprite bind={ui.spHero} y={92} anchor={[0.5, 1]} scale={FIGURE} />
      </node>
      <node left={TEXT_LEFT} y={54} width={0} height={0}>
        {use(fit_width, { room: TEXT_ROOM })}
        <layout type="horizontal" align="center" spacingX={8} anchor={[0, 0.5]}>
          <label bind={ui.txtName} {...look.scene} fontSize={40} maxWidth={190} />
          <label bind={ui.txtJob} {...look.scene} fontSize={28} />
          <CampSeal bind={ui.camp} />
        </layout>
      </node>
      <layout type="horizontal" align="center" spacingX={18} left={TEXT_LEFT} y={2}>
        <node frame="plaque-level" width={160} height={40}>
          <label bind={ui.txtLevel} y={1} width={130} height={32} align="center" overflow="shrink" {...look.scene} />
        </node>
        <label bind={ui.txtRank} {...look.accent} fontSize={28} />
      </layout>
      <StarRow bind={ui.stars} size={34} width={150} left={TEXT_LEFT} y={-52} />
      <label bind={ui.txtAwaken} left={TEXT_LEFT + 170} y={-52} {...look.scene} color="#7de3c0" />
    </node>
    <label bind={ui.txtStory} {...look.note} lineHeight={32} width={500} height={64} align="center" overflow="clamp" />
    <node width={WIDTH} height={70}>
      {['攻击', '生命', '物防', '法防'].map((caption, i) => (
        <MainValue caption={caption} value={ui.txtMain[i]} left={i * 137.5} />
      ))}
    </node>
    <Attributes bind={ui.attributes} role="plain" />
    <Skill bind={ui.skills[0]} sort="专属技能" />
    <Skill bind={ui.skills[1]} sort="普通技能" />
    <Heading text="称号加成" width={WIDTH} />
    <Bonuses bind={ui.bonuses} />
    <TextButton node={ui.ndChange} text="更换" width={256} height={84} click={ui.didClickCulture} />
    <TextButton node={ui.ndReborn} role="silk" text="重置" width={256} height={84} click={ui.didClickReBorn} />
    <node node={ui.ndRaise} width={WIDTH} height={84}>
      <TextButton role="jade" text="培养" width={256} height={84} left={0} click={ui.didClickFoster} />
      <TextButton text="升级" width={256} height={84} right={0} click={ui.didClickUp} />
    </node>
  </Popup>
));
