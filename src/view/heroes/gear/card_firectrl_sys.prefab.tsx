import { prefab, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Panel, Plate } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { LabelledCosts } from '../../../kit/things/costs';
import { NowNext } from '../../../kit/values/steps';
import { RuleButton, Window } from '../../../kit/window';
import { Power } from '../team/power';
import { card_firectrl_sys } from './card_firectrl_sys';

/** Stands on the table, from the middle of the scene. */
const PIECE = { width: 216, height: 216, y: 74 };
/** On the free floor, below the shelves. */
const RULE = 76;

export default prefab(card_firectrl_sys, ui => (
  <Window view={ui} title="饰品" titleLabel={ui.lbTitle} corner={<Power right={4} top={6} />}>
    <FramedScene
      picture="scene/treasury"
      height={470}
      top={14}
      centerX={0}
      front={
        <>
          <node width={RULE} height={RULE} right={10} bottom={10}>
            <RuleButton size={RULE} right={0} top={0} click={ui.didClickRule} />
          </node>
          <Plate label={ui.lbName} width={400} bottom={-26} centerX={0} />
        </>
      }
    >
      <node node={ui.ndLight} frame="glow" y={PIECE.y} width={330} height={330}>
        {use(turning)}
      </node>
      <sprite bind={ui.spPiece} sizeMode="custom" {...PIECE} />
    </FramedScene>
    <Panel top={494} bottom={128} centerX={0}>
      <layout type="vertical" align="center" spacingY={24} top={48} centerX={0}>
        <label bind={ui.lbText} {...look.note} />
        <NowNext bind={ui.step} lines={4} />
        <label bind={ui.lbEffect} {...look.body} lineHeight={36} width={620} align="center" overflow="resize" />
      </layout>
      <layout type="vertical" align="center" spacingY={12} bottom={44} centerX={0}>
        <LabelledCosts bind={ui.costs} width={340} />
        <TextButton node={ui.ndUp} role="main" text="升级" quick click={ui.didClickUpBtn}>
          <node node={ui.ndUpLight} frame="badge" right={-8} top={-8} active={false} />
        </TextButton>
      </layout>
    </Panel>
    <layout node={ui.ndHide} type="horizontal" spacingX={24} bottom={30} centerX={0}>
      <TextButton role="silk" text="卸下" width={280} click={ui.didClickDownBtn} />
      <TextButton role="silk" text="更换" width={280} click={ui.didClickChangeBtn} />
    </layout>
  </Window>
));
