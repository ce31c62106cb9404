/*
 * Lays out the share window: an invitation, the rewards with their names, and a button at the
 * bottom.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Lady, Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { common_share_sys } from './common_share_sys';

/**
 * Shared by three buttons that lie on top of one another, of which the view leaves one active. The
 * last has no click handler, as it only states that the reward was taken.
 */
const button = { width: 280, height: 92, bottom: 46 };

export default prefab(common_share_sys, ui => (
  <Popup view={ui} title="分享" height={420}>
    <Lady />
    <label y={112} {...look.body} string="把三国趣事告诉好友，可得厚礼" />
    <ItemRow bind={ui.rewards} y={12} named size={100} />
    <TextButton node={ui.ndBtnShare} text="分享" {...button} click={ui.onBtnShareClick} />
    <TextButton node={ui.ndBtnGet} text="领取" {...button} click={ui.onBtnAwardClick} />
    <TextButton node={ui.ndBtnHaveGet} role="off" text="已领取" {...button} />
  </Popup>
));
