/*
 * Lays out the mining window: the board of ores on top, the strip with the day's counts and the
 * button for other targets below it, then the row of ore kinds and the action buttons at the foot.
 * Texts, lists and nodes are bound to members of dig_copy_sys, which fills them from the store,
 * and clicks go straight to its handlers. The foot holds two nodes in the same place, and showWork
 * switches one on and the other off.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Backdrop } from '../../../kit/scenery/backdrop';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { ENOUGH_ON_DARK, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { Window } from '../../../kit/window';
import { dig_copy_sys } from './dig_copy_sys';
import kind from './dig_copy_unit.prefab';
import gallery from './dig_copyAtk_unit.prefab';

/**
 * Shared by the idle and the busy buttons, so that they keep size and height when the two sets
 * change over.
 */
const button = { width: 216, height: 80, top: 28 };
/**
 * Left, middle and right. The spread comes after the common button props, and a place index means
 * the same spot in both sets.
 */
const places = [{ left: 12 }, { centerX: 0 }, { right: 12 }];
/**
 * Sits above the buttons: these begin at 28, while the price runs from -12 to 24.
 */
const price = { top: -12, height: 36 };

/**
 * In the busy set the first two buttons look switched off but stay interactable, so a click still
 * reaches the handler, which tells the player why nothing happens.
 */
export default prefab(dig_copy_sys, ui => (
  <Window view={ui} title="寻 矿" tabbed back={ui.close}>
    <Backdrop picture="scene/mine" />
    <List
      bind={ui.svOres}
      item={gallery}
      columns={3}
      spacing={[9, 6]}
      padding={6}
      width={712}
      height={594}
      top={2}
      centerX={0}
    />
    {/* only in high windows */}
    <FramedScene picture="scene/mine-yard" height={0} top={604} centerX={0} />
    <node frame="panel-lacquer" width={692} height={86} top={619} centerX={0}>
      <layout type="horizontal" align="center" spacingX={10} left={26} centerY={0}>
        <label {...look.onDark} fontSize={24} string="掠夺" />
        <label bind={ui.txtRobberies} {...look.accent} fontSize={29} />
        <node width={34} height={1} />
        <label {...look.onDark} fontSize={24} string="采矿" />
        <label bind={ui.txtDigs} {...look.accent} fontSize={29} />
      </layout>
      <TextButton
        role="silk"
        text="换一批"
        width={172}
        height={74}
        right={10}
        centerY={0}
        click={ui.didClickChangeDig}
      />
    </node>
    <List bind={ui.svKinds} item={kind} horizontal spacing={7} width={694} height={216} top={716} centerX={0} />
    <node left={0} right={0} top={946} height={120}>
      <node node={ui.ndIdle} {...full}>
        <label bind={ui.txtFree} {...look.scene} color={ENOUGH_ON_DARK} {...price} left={96} string="免费" />
        <Price onDark bind={ui.drawPrice} size={32} {...price} left={80} />
        <TextButton role="jade" text="探矿" {...button} {...places[0]} click={ui.didClickRefresh} />
        <TextButton role="red" text="采矿" {...button} {...places[1]} click={ui.didClickDig} />
        <TextButton role="silk" text="自选" {...button} {...places[2]} click={ui.didClickDirect} />
      </node>
      <node node={ui.ndBusy} {...full}>
        <TextButton role="off" interactable text="探矿" {...button} {...places[0]} click={ui.didClickRefresh} />
        <TextButton role="off" interactable text="采矿" {...button} {...places[1]} click={ui.didClickDig} />
        <Price onDark bind={ui.quickPrice} size={32} {...price} right={84} />
        <TextButton role="red" text="立即采完" {...button} {...places[2]} click={ui.didClickQuick} />
      </node>
    </node>
  </Window>
));
