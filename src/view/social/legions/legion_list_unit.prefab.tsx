import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Seal } from '../../../kit/offers/stamps';
import { Place } from '../../../kit/people/place';
import { look } from '../../../kit/text';
import { Crest } from './crest';
import { legion_list_unit } from './legion_list_unit';

const TEXT = { left: 190, height: 36 };

export default prefab(legion_list_unit, ui => (
  <node frame="row" width={696} height={110}>
    <Place bind={ui.place} x={-304} />
    <Crest bind={ui.crest} width={80} left={86} centerY={0} />
    <label bind={ui.lbName} {...TEXT} width={330} overflow="shrink" centerY={21} {...look.name} />
    <label bind={ui.lbLevel} {...TEXT} centerY={-22} {...look.value} color={look.heading.color} />
    <label string="成员" left={262} centerY={-22} {...look.note} />
    <label bind={ui.lbMembers} left={318} centerY={-22} {...look.value} />
    <TextButton
      node={ui.ndRequest}
      role="jade"
      text="申请"
      width={140}
      height={80}
      right={14}
      centerY={0}
      click={ui.didClickRequst}
    />
    <Seal node={ui.ndSent} text="已申请" right={20} centerY={0} active={false} />
  </node>
));
