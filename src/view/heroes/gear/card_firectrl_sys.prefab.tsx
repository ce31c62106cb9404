import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { NamedCosts } from '../../../kit/things/costs';
import { ItemCell } from '../../../kit/things/item';
import { Attributes } from '../../../kit/values/attributes';
import { RuleButton, Window } from '../../../kit/window';
import { Power } from '../team/power';
import { card_firectrl_sys } from './card_firectrl_sys';

const WIDTH = 704;
const COLUMN = { width: 284, height: 240 };
const LINES = { columns: 1, width: 252, top: 58, centerX: 0, spacingY: 8 };

export default prefab(card_firectrl_sys, ui => (
  <Window view={ui} title="饰品" titleLabel={ui.lbTitle} corner={<Power left={520} top={6} />}>
    <node left={0} right={0} top={0} bottom={128}>
      <layout type="vertical" spacingY={16}>
        <node frame="panel-lacquer" width={WIDTH} height={430}>
          <node node={ui.ndLight} frame="glow" y={52} width={380} height={380} />
          <ItemCell bind={ui.cell} size={184} interactable={false} y={52} />
          <label bind={ui.lbName} y={-90} {...look.scene} fontSize={34} />
          <label bind={ui.lbText} y={-140} {...look.onDark} fontSize={24} />
          <RuleButton size={76} right={18} top={16} click={ui.didClickRule} />
        </node>
        <node node={ui.ndBoard} frame="panel-silk" width={WIDTH}>
          <node width={660} height={COLUMN.height} top={34} centerX={0}>
            <node node={ui.ndNow} frame="panel-well" {...COLUMN}>
              <label top={14} centerX={0} {...look.note} string="当前属性" />
              <Attributes bind={ui.now} role="plain" {...LINES} />
            </node>
            <node node={ui.ndNext} width={660} height={COLUMN.height}>
              <node frame="arrow-next" />
              <node frame="panel-gain" {...COLUMN} x={180}>
                <label top={14} centerX={0} {...look.note} string="下一级" />
                <Attributes bind={ui.next} role="gain" {...LINES} />
              </node>
            </node>
          </node>
          <label
            bind={ui.lbEffect}
            top={290}
            centerX={0}
            {...look.body}
            lineHeight={36}
            width={620}
            align="center"
            overflow="resize"
          />
          <NamedCosts bind={ui.costs} bottom={170} centerX={0} />
          <TextButton node={ui.ndUp} role="main" text="升级" bottom={40} centerX={0} quick click={ui.didClickUpBtn}>
            <node node={ui.ndUpLight} frame="badge" right={-8} top={-8} active={false} />
          </TextButton>
        </node>
      </layout>
    </node>
    <layout node={ui.ndHide} type="horizontal" spacingX={24} bottom={30} centerX={0}>
      <TextButton role="silk" text="卸下" width={280} click={ui.didClickDownBtn} />
      <TextButton role="silk" text="更换" width={280} click={ui.didClickChangeBtn} />
    </layout>
  </Window>
));
