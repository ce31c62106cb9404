import { type Node, prefab, type Slot, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { type Click, RoundIcon } from '../../../kit/button';
import { List } from '../../../kit/list';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { RuleButton, Window } from '../../../kit/window';
import common_card_unit from '../../common/units/common_card_unit.prefab';
import { WearAll } from '../gear/wear_button';
import { card_main_sys } from './card_main_sys';
import { Combat } from './combat';
import { GearCell } from './gear_cell';
import { LevelBoard } from './level_board';
import { Power } from './power';

/** Room around the cards, for the light of the chosen one. */
const STRIP = { top: -8, height: 202, padding: 8 };
/** Gear and the chosen hero. */
const MIDDLE = { top: 184, bottom: 325 };
const COLUMN = { top: 51, bottom: 102, width: 100, gap: 6 };
const SCENE = { left: 114, top: 16, width: 492, height: 344 };
const FIGURE = { x: 3, feet: 30, scale: 1.85 };
const WAYS = { left: 12, right: 12, top: 20, step: 101, size: 76 };

const Caption = ({
  text,
  ...rest
}: {
  text: string;
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
}) => (
  <node frame="caption" width={84} height={28} {...rest}>
    <label y={1} {...look.plate} fontSize={22} string={text} />
  </node>
);

interface WayProps {
  icon: string;
  text: string;
  click: Click;
  side: 'left' | 'right';
  row: number;
  node?: Slot<Node>;
  light?: Slot<Node>;
}

/** Leads to another page of the chosen hero. */
const Way = ({ icon, text, click, side, row, node, light }: WayProps) => (
  <RoundIcon
    icon={`icon-${icon}`}
    text={text}
    click={click}
    node={node}
    {...{ [side]: WAYS[side] }}
    top={WAYS.top + row * WAYS.step}
    width={WAYS.size}
    height={WAYS.size}
  >
    {light && <node node={light} frame="badge" right={-6} top={-6} active={false} />}
  </RoundIcon>
);

export default prefab(card_main_sys, ui => (
  <Window
    view={ui}
    title="武将"
    tabbed
    corner={
      <>
        <Power left={4} top={6} />
        <RuleButton click={ui.didClickInfo} />
      </>
    }
  >
    <List
      bind={ui.svTeam}
      item={common_card_unit}
      horizontal
      spacing={4}
      padding={STRIP.padding}
      left={0}
      top={STRIP.top}
      width={720}
      height={STRIP.height}
    />
    <node left={0} right={0} top={MIDDLE.top} bottom={MIDDLE.bottom}>
      <FramedScene
        picture="scene/parade"
        zoom={1.45}
        {...SCENE}
        front={
          <>
            <Way icon="culture" text="培养" side="left" row={0} click={ui.didClickCulture} light={ui.ndCultureLight} />
            <Way icon="souls" text="战魂" side="left" row={1} click={ui.didClickSoulBtn} light={ui.ndSoulLight} />
            <Way icon="details" text="详情" side="left" row={2} click={ui.didClickDetail} />
            <Way
              icon="trigrams"
              text="阵法"
              side="right"
              row={0}
              click={ui.didClickForma}
              node={ui.ndForma}
              light={ui.ndFormaLight}
            />
            <Way
              icon="advisers"
              text="军师"
              side="right"
              row={1}
              click={ui.didClickAdvise}
              node={ui.ndAdvise}
              light={ui.ndAdviseLight}
            />
            <Way icon="replace" text="更换" side="right" row={2} click={ui.didClickChange} node={ui.ndChange} />
            {/* in place of the button that he does not have */}
            <node node={ui.ndLead} frame="seal-lead" right={28} top={228}>
              <label {...look.buttonRed} fontSize={25} lineHeight={28} align="center" string={'主\n公'} />
            </node>
          </>
        }
      >
        <node frame="fx-ring" x={FIGURE.x} y={FIGURE.feet - SCENE.height / 2} width={250} height={60} />
        <node x={FIGURE.x} y={FIGURE.feet - SCENE.height / 2} scale={FIGURE.scale}>
          <node>{use(entity_static_player, { bind: ui.figure })}</node>
        </node>
      </FramedScene>
      <node frame="plate" width={290} height={60} centerX={0} top={SCENE.top - 20}>
        <layout type="horizontal" align="center" y={2}>
          <label bind={ui.lbName} {...look.scene} fontSize={27} maxWidth={168} />
          <label bind={ui.lbJob} {...look.scene} fontSize={27} />
        </layout>
      </node>
      <Caption text="装备" left={16} top={18} />
      <Caption text="饰品" right={16} top={18} />
      {(['left', 'right'] as const).map(side => (
        <node {...{ [side]: 8 }} width={COLUMN.width} top={COLUMN.top} bottom={COLUMN.bottom}>
          <layout type="vertical" spacingY={COLUMN.gap} top={0}>
            {[0, 1, 2, 3].map(i => (
              <GearCell bind={(side === 'left' ? ui.equipment : ui.ornaments)[i]} />
            ))}
          </layout>
        </node>
      ))}
      {[0, 1].map(i => (
        <GearCell bind={ui.mounts[i]} shape="wide" left={118 + i * 248} bottom={102} />
      ))}
      <Caption text="神兵" centerX={0} bottom={174} />
      <WearAll bind={ui.wearAll} left={6} bottom={4}>
        <Caption text="锦囊" />
      </WearAll>
      {[0, 1, 2, 3, 4, 5].map(i => (
        <GearCell bind={ui.silkBags[i]} left={98 + i * 103} bottom={-4} />
      ))}
    </node>
    <Combat bind={ui.combat} bottom={223} />
    <LevelBoard bind={ui.level} bottom={8} />
  </Window>
));
