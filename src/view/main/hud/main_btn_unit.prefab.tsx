/*
 * Builds one round button of the main screen for main_btn_unit, which shows or hides the root but
 * fades ndMove inside it. Halo, plate, icon and badge share ndDisk, so that they shrink and move
 * together when a countdown needs room below the name.
 */
import { RedPoint } from '../../../core/component/redpoint';
import { Block, prefab, use } from '../../../engine';
import { withLine } from '../../../kit/button';
import { look } from '../../../kit/text';
import { main_btn_unit } from './main_btn_unit';

const SIZE = 88;
const ICON = 56;
/**
 * Wider than the button, and drawn first, so that it shines out from behind the plate.
 */
const HALO = 190;
/** The longest countdown reaches over the button's edges, as far as the screen's. */
const TIME = { y: -53, width: 104, height: 24, align: 'center', overflow: 'shrink', fontSize: 20 } as const;

export default prefab(main_btn_unit, ui => (
  <node width={SIZE} height={SIZE}>
    <node node={ui.ndMove} width={SIZE} height={SIZE} top={0} centerX={0}>
      <button {...withLine(SIZE, TIME.height)} click={ui.onClick}>
        {use(RedPoint, { bind: ui.redPoint })}
        <node node={ui.ndDisk}>
          <node node={ui.ndHalo} frame="glow" y={2} width={HALO} height={HALO} />
          <node node={ui.ndBg} frame="btn-round" width={SIZE} height={SIZE} />
          <sprite bind={ui.spIcon} sizeMode="custom" y={5} width={ICON} height={ICON} />
          <node node={ui.ndRedPoint} frame="badge" x={34} y={28} width={28} height={28} />
        </node>
        <label bind={ui.lbName} y={-42} {...look.scene}>
          {use(Block)}
        </label>
        <label bind={ui.txtTime} {...look.accent} {...TIME} />
      </button>
    </node>
  </node>
));
