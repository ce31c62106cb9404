/*
 * Lays out the popup of one city in the ore war: a scene with the town and a panel of facts and
 * actions on top, the list of those present below. legion_mindetail_sys fills the slots and
 * switches the parts on and off. The rows come from the legion_mindetail_unit prefab.
 */
import { type NodeProps, prefab, type Slot, type Sprite } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Seal } from '../../../kit/offers/stamps';
import { Popup } from '../../../kit/popup';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look, SHORT_ON_DARK } from '../../../kit/text';
import { legion_mindetail_sys } from './legion_mindetail_sys';
import row from './legion_mindetail_unit.prefab';

const LINE = { left: 14, height: 32, overflow: 'shrink' } as const;
/**
 * Shared by the buttons for fetching and entering, which lie on the same spot. The view shows one
 * of them or the seal, never two.
 */
const BUTTON = { width: 200, height: 80, bottom: 8, centerX: 0 };
const HINT = { ...look.scene, fontSize: 22 };

/**
 * The sprite is bound rather than the label: the text stays fixed, and the view changes frame and
 * opacity to tell whether the state holds.
 */
interface MarkProps extends NodeProps {
  bind: Slot<Sprite>;
  text: string;
}

/** A state that holds or not. */
const Mark = ({ bind, text, ...rest }: MarkProps) => (
  <sprite bind={bind} frame="panel-well" sizeMode="custom" width={56} height={30} {...rest}>
    <label {...look.value} fontSize={22} string={text} />
  </sprite>
);

/**
 * The numbers in the two hints are written out here, whereas the view tests against ENTRY, so a
 * change to one needs the other. In the panel of 248 the production text ends at 14 + 96 = 110,
 * and the two marks span 120 to 176 and 180 to 236.
 */
export default prefab(legion_mindetail_sys, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTitle} height={1006}>
    <FramedScene picture="scene/ore-city" width={536} height={254} top={64} centerX={0}>
      <sprite bind={ui.spTown} frame="mine-town-2" left={4} bottom={30} scale={0.92} />
      <node node={ui.ndTruce} frame="truce" left={98} top={60} />
      <layout type="vertical" left={14} bottom={8}>
        <label bind={ui.txtHint1} {...HINT} string="需50兵力，耗20补给" />
        <label bind={ui.txtHint2} {...HINT} color={SHORT_ON_DARK} string="兵力不足50" />
      </layout>
      <sprite bind={ui.spPennant} frame="pennant" sizeMode="custom" width={74} height={60} left={6} top={-2}>
        <label bind={ui.txtPennant} y={4} {...look.scene} fontSize={22} />
      </sprite>
      <node frame="row" width={248} top={8} bottom={8} right={8}>
        <label bind={ui.txtName} {...LINE} width={222} top={10} {...look.value} />
        <label bind={ui.txtProduction} {...LINE} width={96} top={42} {...look.value} fontSize={22} color="#b8541c" />
        <Mark bind={ui.spOne} text="独占" right={72} top={44} />
        <Mark bind={ui.spFull} text="满员" right={12} top={44} />
        <label bind={ui.txtMembers} {...LINE} width={222} top={76} {...look.note} fontSize={22} />
        <label bind={ui.txtGold} {...LINE} width={222} top={106} {...look.note} fontSize={22} />
        <TextButton node={ui.ndGet} text="领取" {...BUTTON} click={ui.didClickGet} />
        <TextButton node={ui.ndEnter} text="进入" {...BUTTON} click={ui.didClickEnter} />
        <Seal node={ui.ndThere} text="驻守中" bottom={22} centerX={0} />
      </node>
    </FramedScene>
    <List bind={ui.svMembers} item={row} spacing={12} width={548} top={334} bottom={40} centerX={0} />
  </Popup>
));
