import { prefab, set } from '../../../engine';
import { Press } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { fight_newgroup_sys } from './fight_newgroup_sys';

const TENT_Y = 130;
/** Of the number, from the middle of the banner. */
const BANNER_Y = 26;
/** Of a team, as its page has them. */
const PLACES = [0, 1, 2, 3, 4, 5];

export default prefab(fight_newgroup_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <Burst y={TENT_Y} glow={860} />
      <node frame="scene/new-team" y={TENT_Y} />
      <node frame="banner" x={214} y={TENT_Y - 22} scale={1.3}>
        <label bind={ui.txtNumber} {...look.plate} fontSize={50} y={BANNER_Y} />
      </node>
      <node frame="title" y={TENT_Y + 274} width={400}>
        <label y={4} {...look.windowTitle} string="新队伍解锁" />
      </node>
      <layout type="horizontal" spacingX={12} y={TENT_Y - 236}>
        {PLACES.map(() => (
          <Press frame="cell-0" width={88} height={88} click={ui.didClickTeams}>
            <node frame="add" width={44} height={44} />
          </Press>
        ))}
      </layout>
      <label y={TENT_Y - 324} {...look.scene} fontSize={28} string="新营已立，速往队伍点将" />
      <label bind={ui.txtUnderCloseTips} y={TENT_Y - 400} {...look.onDark} />
    </node>
  </node>
));
