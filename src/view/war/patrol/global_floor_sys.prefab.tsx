/*
 * A popup with two buildings side by side, each with a button of its own.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { global_floor_sys } from './global_floor_sys';

/**
 * Shared by both buttons, so they stay level.
 */
const WAY = { width: 224, height: 84, bottom: 20, centerX: 0 };

/**
 * `place` 0 counts as false: the shop stands at -140 with its button, the treasury at 140.
 */
export default prefab(global_floor_sys, ui => (
  <Popup view={ui} title="商栈" height={460}>
    {['shop', 'treasure'].map((building, place) => (
      <node frame="row" width={270} height={348} x={place ? 140 : -140} y={-8}>
        <node frame={`peacekeeping/build/${building}`} scale={0.72} y={48} />
        {place ? (
          <TextButton text="寻宝阁" {...WAY} click={ui.didClickSearch} />
        ) : (
          <TextButton role="jade" text="巡逻商店" {...WAY} click={ui.didClickShop} />
        )}
      </node>
    ))}
  </Popup>
));
