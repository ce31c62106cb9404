import { prefab } from '../../../engine';
import { Countdown } from '../../../kit/controls/time';
import { look } from '../../../kit/text';
import { common_redpack_unit } from './common_redpack_unit';

export default prefab(common_redpack_unit, ui => (
  <button width={208} height={300} zoom={0.97} click={ui.didClick}>
    <sprite bind={ui.spPacket} frame="packet" anchor={[0.5, 0]} bottom={0} />
    <node node={ui.ndSeal} frame="packet-seal" y={18}>
      <label y={2} font="title" bold fontSize={40} color="#a3261c" string="抢" />
    </node>
    <node node={ui.ndStrip} frame="packet-strip" width={214} y={8}>
      <label bind={ui.lbState} rotation={-4} font="title" bold fontSize={28} />
    </node>
    <label
      bind={ui.lbName}
      y={-62}
      width={184}
      height={36}
      align="center"
      overflow="shrink"
      {...look.scene}
      fontSize={26}
    />
    <Countdown bind={ui.time} y={-100} {...look.accent} />
  </button>
));
