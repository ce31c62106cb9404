import { prefab, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { Power } from '../team/power';
import { card_equipment_sys } from './card_equipment_sys';
import { GemRow, GrowthRow, WIDTH } from './growth_rows';

/** Of the words beside the piece, over the lower end of the forge. */
const TEXT = { left: 280, bottom: 0, width: 402, height: 224 };
/** Where the piece lies, from the middle of the forge. */
const ANVIL = { x: -200, y: 8 };
const ACTIONS = { height: 88, bottom: 14 };
const ACTION = { role: 'silk', width: 228, height: 88 } as const;

export default prefab(card_equipment_sys, ui => (
  <Window view={ui} title="装备" corner={<Power right={4} top={6} />}>
    <FramedScene
      picture="scene/forge"
      height={224}
      top={13}
      centerX={0}
      front={
        <node {...TEXT}>
          <label
            bind={ui.lbName}
            top={14}
            left={0}
            width={402}
            height={38}
            overflow="shrink"
            {...look.scene}
            fontSize={26}
          />
          <label bind={ui.lbText} left={0} top={56} {...look.onDark} />
          <rich bind={ui.rtTotal} left={0} top={96} maxWidth={0} {...look.scene} lineHeight={36} />
        </node>
      }
    >
      <node frame="glow" {...ANVIL} width={230} height={230} opacity={150}>
        {use(turning)}
      </node>
      <sprite bind={ui.spPiece} sizeMode="custom" {...ANVIL} width={148} height={148} />
    </FramedScene>
    <layout type="vertical" spacingY={8} top={249} centerX={0}>
      <GrowthRow bind={ui.strength} caption="强化" role="red" click={ui.didClickStrengthBtn} />
      <GrowthRow bind={ui.refine} caption="精炼" click={ui.didClickRefineBtn} />
      <GemRow
        bind={ui.gems}
        total={ui.lbGems}
        cells={[0, 1, 2, 3].map(place => ui.gemCells[place])}
        choose={ui.didClickLithosBtn}
        click={ui.didClickAllLithosBtn}
      />
      <GrowthRow bind={ui.pour} caption="灌注" click={ui.didClickPoursBtn} />
      <node frame="row" width={WIDTH} height={232}>
        <label {...look.heading} left={24} top={12} string="精炼加成" />
        <rich bind={ui.rtBonuses} left={24} top={50} maxWidth={0} {...look.note} lineHeight={29} fontSize={22} />
        <label node={ui.ndSuit} {...look.heading} left={384} top={12} string="套装" />
        <rich bind={ui.rtSuit} left={384} top={50} maxWidth={304} {...look.note} lineHeight={29} fontSize={22} />
      </node>
    </layout>
    <node node={ui.ndHide} left={0} right={0} {...ACTIONS}>
      <layout node={ui.ndWorn} type="horizontal" spacingX={10}>
        <TextButton {...ACTION} text="卸下" click={ui.didClickDownBtn} />
        <TextButton {...ACTION} text="更换" click={ui.didClickChangeBtn} />
        <TextButton {...ACTION} text="精炼共鸣" click={ui.didClickRefine} />
      </layout>
      <TextButton node={ui.ndReborn} text="重置" click={ui.didClickReBorn} />
    </node>
  </Window>
));
