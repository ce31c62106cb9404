/*
 * Draws the window of guarded posts: a hint, the scrolling list and a fixed row at the bottom for
 * the player himself. city_customs2_sys fills it, and the reward node starts hidden until
 * showPosts finds a post held by the player.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { look } from '../../../kit/text';
import { ItemCell, ItemRow } from '../../../kit/things/item';
import { Window } from '../../../kit/window';
import post from './city_customs_unit.prefab';
import { city_customs2_sys } from './city_customs2_sys';

/**
 * The list ends 164 above the bottom; the player's row reaches up to 152, which leaves a gap of
 * 12.
 */
export default prefab(city_customs2_sys, ui => (
  <Window view={ui} title="争夺关隘">
    <label bind={ui.txtTips} {...look.tabOff} font="body" fontSize={24} top={14} />
    <List bind={ui.vexaScoll} item={post} width={696} spacing={8} top={56} bottom={164} centerX={0} />
    <node frame="row-on" width={696} height={136} bottom={16} centerX={0}>
      <ItemCell bind={ui.cell} size={100} left={16} centerY={1} />
      <label bind={ui.txtName} left={134} centerY={22} width={210} height={40} overflow="shrink" {...look.name} />
      <layout type="horizontal" spacingX={10} left={134} centerY={-22}>
        <label {...look.note} string="镇守" />
        <label bind={ui.txtLevel} {...look.value} />
      </layout>
      <node node={ui.ndReward} right={20} width={300} height={100} centerY={1} active={false}>
        <ItemRow bind={ui.rewards} size={86} right={0} centerY={0} />
      </node>
    </node>
  </Window>
));
