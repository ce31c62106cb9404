import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { CARD, TroopCard } from './cards';
import { corp_item_unit } from './corp_item_unit';

const HALO = { left: -16, right: -16, top: -16, bottom: -16 };
/** Room below the card. */
const BELOW = 72;
const LINE = { width: 156, height: 32, align: 'center', overflow: 'shrink', ...look.value } as const;

export default prefab(corp_item_unit, ui => (
  <node width={CARD.width} height={CARD.height + BELOW}>
    <node {...CARD} top={0} centerX={0}>
      <node node={ui.ndLight} frame="select" {...HALO} active={false} />
      <TroopCard bind={ui.card} click={ui.didClick}>
        <node node={ui.ndMask} {...full} active={false}>
          <fill left={4} right={4} top={4} bottom={4} radius={10} color="#0f1a36" opacity={150} />
          <label {...look.accent} string="已编入" />
        </node>
      </TroopCard>
      <sprite bind={ui.spMark} frame="unit-mark-1" left={2} top={-24} active={false} />
    </node>
    <button width={CARD.width} height={BELOW} bottom={0} centerX={0} click={ui.didClickSkill}>
      <label bind={ui.lbName} y={17} {...LINE} />
      <label bind={ui.lbSkill} y={-15} {...LINE} fontSize={22} />
    </button>
  </node>
));
