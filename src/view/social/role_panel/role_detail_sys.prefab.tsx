import { type Label, type NodeProps, prefab, ref, type Slot, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { TextButton } from '../../../kit/button';
import { fit_width } from '../../../kit/fit_width';
import { StarRow } from '../../../kit/heroes/heroes';
import { List } from '../../../kit/list';
import { Heading, Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { TabFaces } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { Attributes } from '../../../kit/values/attributes';
import { Window } from '../../../kit/window';
import common_card_unit from '../../common/units/common_card_unit.prefab';
import type { card_item_unit } from '../../heroes/team/card_item_unit';
import card_layout_unit from '../../heroes/team/card_layout_unit.prefab';
import { GearCell } from '../../heroes/team/gear_cell';
import { role_detail_sys } from './role_detail_sys';
import role_flag_unit from './role_flag_unit.prefab';
import { ROLE_TABS } from './role_tabs';
import { worn_slots } from './worn_slots';

const SCENE = { left: 12, top: 374, width: 594, height: 376 };
/** By how much the scene grows in a high window: as far as its picture goes on. */
const HIGHER = 218;
const SHEET = { left: 12, top: 762, width: 594, height: 410 };
const FIGURE = { x: 3, y: -118, scale: 1.62 };
const SIX = [0, 1, 2, 3, 4, 5];
const FOUR = [0, 1, 2, 3];

interface FactProps extends Pick<NodeProps, 'left' | 'top'> {
  name: string;
  value: Slot<Label>;
}

const Fact = ({ name, value, ...place }: FactProps) => (
  <layout type="horizontal" align="center" spacingX={12} {...place}>
    <label {...look.note} string={name} />
    <label bind={value} {...look.value} />
  </layout>
);

const Caption = ({ label, ...place }: { label: Slot<Label> } & NodeProps) => (
  <node frame="caption" width={96} height={32} {...place}>
    <label bind={label} y={1} {...look.plate} fontSize={22} />
  </node>
);

/** Slots at the sides of the hero: the script puts them where they belong. */
const Worn = ({ bind }: { bind: Slot<worn_slots> }) => {
  const slots = () => SIX.map(() => ref<card_item_unit>());
  const [gear, souls] = [slots(), slots()];
  const [places, things] = [FOUR.map(() => ref()), FOUR.map(() => ref<item_cell>())];
  return (
    <node>
      {use(worn_slots, { bind, gear, souls, places, things })}
      {gear.map(slot => (
        <GearCell bind={slot} active={false} />
      ))}
      {souls.map(slot => (
        <GearCell bind={slot} shape="soul" active={false} />
      ))}
      {things.map((cell, place) => (
        <node node={places[place]} frame="slot-off" width={100} height={96} active={false}>
          <ItemCell bind={cell} size={88} named="dark" active={false} />
        </node>
      ))}
    </node>
  );
};

export default prefab(role_detail_sys, ui => (
  <Window view={ui} title="主公">
    <Panel width={692} height={162} top={10} centerX={0}>
      <ItemCell bind={ui.head} size={132} left={14} top={15} click={ui.didClickHead}>
        <node node={ui.ndHead} frame="btn-round" right={-14} bottom={-4} width={48} height={48}>
          <node frame="icon-replace" width={32} height={32} />
        </node>
      </ItemCell>
      <button left={162} top={6} width={370} height={72} zoom={1} click={ui.didClickName}>
        <layout type="horizontal" align="center" spacingX={16} left={6} centerY={0}>
          <label bind={ui.lbRoleName} {...look.name} fontSize={32} maxWidth={190} />
          <node node={ui.ndName} frame="icon-guide" width={44} height={44} />
          <Caption label={ui.lbRoleJob} />
        </layout>
      </button>
      <Fact name="军团" value={ui.lbLegion} left={168} top={72} />
      <Fact name="职位" value={ui.lbPost} left={362} top={72} />
      <Fact name="竞技" value={ui.lbArena} left={168} top={112} />
      <Fact name="关隘" value={ui.lbPass} left={362} top={112} />
      <TextButton
        node={ui.ndDress}
        role="jade"
        text="外观"
        width={136}
        height={80}
        right={14}
        top={34}
        click={ui.didClickDress}
      />
      <Caption node={ui.ndOffice} label={ui.lbOffice} right={34} bottom={11} />
      <sprite bind={ui.spTitle} scale={0.62} x={246} y={-2} active={false} />
    </Panel>
    <List
      bind={ui.svHeroes}
      item={common_card_unit}
      horizontal
      spacing={4}
      padding={8}
      left={0}
      top={174}
      width={720}
      height={202}
    />
    <FramedScene
      node={ui.ndScene}
      picture="scene/parade"
      grows={HIGHER}
      {...SCENE}
      front={
        <>
          <node frame="plate" width={320} height={60} centerX={0} top={-14}>
            <node y={3}>
              {use(fit_width, { room: 256 })}
              <layout type="horizontal" align="center" spacingX={8}>
                <label bind={ui.lbName} {...look.scene} fontSize={27} />
                <label bind={ui.lbJob} {...look.scene} fontSize={22} />
              </layout>
            </node>
          </node>
          <Caption label={ui.lbGear} centerX={0} bottom={-12} />
        </>
      }
    >
      <node node={ui.ndHero}>
        <node frame="fx-ring" x={FIGURE.x} y={FIGURE.y} width={230} height={56} />
        <node x={FIGURE.x} y={FIGURE.y} scale={FIGURE.scale}>
          <node>{use(entity_static_player, { bind: ui.figure })}</node>
        </node>
        <StarRow bind={ui.stars} size={30} width={250} x={FIGURE.x} y={FIGURE.y - 32} />
        <Worn bind={ui.worn} />
      </node>
      <List
        enterAnim
        bind={ui.svFlags}
        item={role_flag_unit}
        columns={2}
        spacing={[16, 8]}
        width={520}
        height={316}
        y={-14}
        active={false}
      />
    </FramedScene>
    <Panel node={ui.ndGains} {...SHEET}>
      <Heading label={ui.lbTitle} top={14} />
      <scroll left={20} right={20} top={56} bottom={14}>
        <layout type="vertical" spacingY={4} anchor={[0.5, 1]}>
          <Attributes bind={ui.numbers} width={546} />
          <Attributes bind={ui.shares} role="plain" width={546} />
          <Attributes bind={ui.gains} role="plain" width={546} />
        </layout>
      </scroll>
      <label node={ui.ndNoGains} {...look.note} string="暂无属性加成" />
    </Panel>
    <Panel
      node={ui.ndLineup}
      heading="阵容"
      left={SCENE.left}
      top={SCENE.top}
      width={SCENE.width}
      height={798}
      active={false}
    >
      <label {...look.note} x={-90} top={76} string="后排" />
      <label {...look.note} x={90} top={76} string="前排" />
      <List
        bind={ui.svLineup}
        item={card_layout_unit}
        columns={2}
        spacing={[66, 24]}
        padding={10}
        width={300}
        height={640}
        top={112}
        centerX={0}
      />
    </Panel>
    <layout type="vertical" spacingY={0.6} left={604} top={SCENE.top}>
      {ROLE_TABS.map(({ text }, place) => (
        <button node={ui.tabs[place]} width={108} height={72} zoom={1} data={place + 1} click={ui.didClickEquip}>
          <TabFaces parts={{ ndSelect: ui.covers[place] }} kind="index" text={text} />
        </button>
      ))}
    </layout>
  </Window>
));
