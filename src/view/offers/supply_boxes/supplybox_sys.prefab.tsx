import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { List } from '../../../kit/list';
import { Stamp } from '../../../kit/offers/stamps';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { Window } from '../../../kit/window';
import { supplybox_sys } from './supplybox_sys';
import box from './supplybox_unit.prefab';

export default prefab(supplybox_sys, ui => (
  <Window view={ui} title="供给箱">
    <Panel top={8} bottom={12} centerX={0}>
      <FramedScene picture="scene/provisions" width={656} height={290} top={16} centerX={0}>
        <node frame="plate" width={850} centerX={0} top={5} scale={0.6} />
        <label bind={ui.lbHint} top={16} centerX={0} {...look.scene} />
        <TimeRibbon bind={ui.time} left={14} bottom={14} />
      </FramedScene>
      <label bind={ui.lbLeft} left={32} top={322} {...look.body} />
      <label bind={ui.lbOpened} right={32} top={322} {...look.body} />
      <List
        bind={ui.svBoxes}
        item={box}
        horizontal
        spacing={8}
        padding={8}
        width={680}
        height={342}
        top={362}
        centerX={0}
      />
      <node frame="row" width={664} top={708} bottom={14} centerX={0}>
        <node node={ui.ndGlow} frame="glow" centerX={0} top={-20} width={230} height={230} />
        <label top={14} centerX={0} {...look.note} string="三批供给全部开启后，可领此大礼" />
        <sprite
          bind={ui.spChest}
          frame="chest-large-qilin"
          sizeMode="custom"
          centerX={0}
          top={44}
          width={145}
          height={134}
        />
        <ItemRow bind={ui.great} size={106} named spacingX={18} centerX={0} top={178} />
        <TextButton node={ui.ndClaim} text="领取" centerX={0} bottom={16} click={ui.didClickGreat} />
        <TextButton node={ui.ndNotYet} text="领取" role="off" centerX={0} bottom={16} />
        <Stamp kind="got" node={ui.ndGot} centerX={0} bottom={22} />
      </node>
    </Panel>
  </Window>
));
