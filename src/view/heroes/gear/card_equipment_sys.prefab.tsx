import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { Power } from '../team/power';
import { card_equipment_sys } from './card_equipment_sys';
import { GemRow, GrowthRow, WIDTH } from './growth_rows';

const TEXT_LEFT = 204;
const ACTIONS = { height: 88, bottom: 14 };
const ACTION = { role: 'silk', width: 228, height: 88 } as const;

export default prefab(card_equipment_sys, ui => (
  <Window view={ui} title="装备" corner={<Power left={520} top={6} />}>
    <node left={0} right={0} top={0} bottom={ACTIONS.bottom + ACTIONS.height}>
      <layout type="vertical" spacingY={8}>
        <node frame="panel-lacquer" width={WIDTH} height={186}>
          <node frame="scene/forge" left={18} top={17} width={156} height={152} />
          <node frame="frame-scene" left={12} top={11} width={168} height={164} />
          <label
            bind={ui.lbName}
            left={TEXT_LEFT}
            top={14}
            width={484}
            height={34}
            overflow="shrink"
            {...look.scene}
            fontSize={25}
          />
          <label bind={ui.lbText} left={TEXT_LEFT} top={48} {...look.onDark} />
          <label left={TEXT_LEFT} top={80} {...look.onDark} lineHeight={32} string="总属性:" />
          <rich
            bind={ui.rtTotal}
            left={TEXT_LEFT + 84}
            top={80}
            maxWidth={0}
            {...look.scene}
            fontSize={22}
            lineHeight={32}
          />
        </node>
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
        <node frame="row" width={WIDTH} height={248}>
          <label {...look.heading} left={24} top={14} string="精炼加成" />
          <rich bind={ui.rtBonuses} left={24} top={52} maxWidth={0} {...look.note} lineHeight={30} fontSize={22} />
          <label {...look.heading} left={384} top={14} string="套装" />
          <rich bind={ui.rtSuit} left={384} top={52} maxWidth={304} {...look.note} lineHeight={30} fontSize={22} />
        </node>
      </layout>
    </node>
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
