import { type Label, type NodeProps, prefab, type RichText, type Scroll, type Slot, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Stamp } from '../../../kit/offers/stamps';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import tab from '../../common/pages/common_topbtn_unit.prefab';
import { strategy_sys } from './strategy_sys';
import article from './strategy_unit.prefab';

const WIDTH = 696;
const PAGE = { top: 88, bottom: 14, width: WIDTH, centerX: 0 };
const TEXT_WIDTH = 566;
/** Half of the line below a title: the halves share the ornament in the middle. */
const RULE = { x: 137, width: 292 };

interface LetterProps extends NodeProps {
  title: Slot<Label>;
  text: Slot<RichText>;
  scroll?: Slot<Scroll>;
}

/** A scroll with a title and a text of any length. */
const Letter = ({ title, text, scroll, ...rest }: LetterProps) => (
  <node frame="letter" width={672} {...rest}>
    <label
      bind={title}
      top={50}
      centerX={0}
      width={TEXT_WIDTH}
      height={44}
      align="center"
      overflow="shrink"
      {...look.heading}
      fontSize={34}
    />
    <node frame="rule" top={100} x={-RULE.x} width={RULE.width} height={20} />
    <node frame="rule" top={100} x={RULE.x} width={RULE.width} height={20} scale={[-1, 1]} />
    <scroll bind={scroll} top={126} bottom={50} width={TEXT_WIDTH}>
      <rich bind={text} {...look.body} lineHeight={42} maxWidth={TEXT_WIDTH} />
    </scroll>
  </node>
);

/** Over a letter, where a high window has room for it. */
const Classroom = () => <FramedScene picture="scene/lesson" width={656} height={0} top={20} centerX={0} />;

export default prefab(strategy_sys, ui => (
  <Window view={ui} title="攻略">
    {set(ui.tabsWidth, WIDTH)}
    <List bind={ui.svTabs} item={tab} horizontal spacing={4} width={WIDTH} height={76} top={12} centerX={0} />
    <node node={ui.ndList} {...PAGE}>
      <FramedScene picture="scene/lesson" zoom={1.5} width={684} height={400} top={6} centerX={0} />
      <List bind={ui.svArticles} item={article} spacing={8} width={WIDTH} top={426} bottom={0} />
    </node>
    <node node={ui.ndDetail} frame="panel-lacquer" {...PAGE} active={false}>
      <Classroom />
      <Letter title={ui.lbTitle} text={ui.rtText} scroll={ui.scDetail} top={20} bottom={140} />
      <button frame="btn-silk" width={240} height={88} bottom={28} click={ui.didClicBack}>
        <label bind={ui.lbBack} y={3} {...look.buttonSilk} font="body" fontSize={33} />
      </button>
    </node>
    <node node={ui.ndPreview} frame="panel-lacquer" {...PAGE} active={false}>
      <Classroom />
      <Letter title={ui.lbPreview} text={ui.rtPreview} top={20} bottom={150} />
      <TextButton node={ui.ndClaim} text="" label={ui.lbClaim} width={264} bottom={32} click={ui.didClickGetReward} />
      <Stamp node={ui.ndClaimed} kind="got" bottom={26} active={false} />
    </node>
  </Window>
));
