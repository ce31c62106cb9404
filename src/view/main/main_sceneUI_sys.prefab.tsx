import { type Label, prefab, ref, type Slot, set, use } from '../../engine';
import { Badge } from '../kit/badge';
import { RoundIcon } from '../kit/button';
import { look } from '../kit/text';
import side_button from './main_btn_unit.prefab';
import { main_btns_unit } from './main_btns_unit';
import { main_sceneUI_sys } from './main_sceneUI_sys';
import { side_columns } from './side_columns';

const BUTTON = { width: 88, height: 88 };
/** Between buttons, and between columns. */
const GAP = { spacingX: 12, spacingY: 18 };
/** It must keep its height, so it is scaled as a whole. */
const PLATE_SCALE = 0.89;
/** Where the columns end: below them stand the buttons over the chat line. */
const END = 940;
const LEFT_TOP = 124;
const RIGHT_TOP = 70;
const FOLD_HEIGHT = 72;
const FOLDING = 1038;
const RECRUITMENT = 1007;

interface YieldProps {
  name: Slot<Label>;
  amount: Slot<Label>;
}

const Yield = ({ name, amount }: YieldProps) => (
  <layout type="horizontal">
    <label bind={name} {...look.scene} fontSize={22} />
    <label bind={amount} {...look.scene} fontSize={22} />
    <label {...look.scene} fontSize={22} string="/分" />
  </layout>
);

const leftColumns = ref<side_columns>();
const rightColumns = ref<side_columns>();
const fold = ref();

export default prefab(main_sceneUI_sys, ui => (
  <node left={0} right={0} top={0} bottom={0}>
    {set(ui.winFull, true)}
    <node frame="plate" top={69} centerX={0} scale={PLATE_SCALE} />
    <layout type="horizontal" align="center" spacingX={34} centerX={0} top={88}>
      <label bind={ui.txtMissionNum} {...look.plate} fontSize={31} />
      <label bind={ui.txtMissionName} {...look.plate} fontSize={31} />
    </layout>
    <layout type="horizontal" spacingX={22} top={156} centerX={0}>
      <Yield name={ui.txtHonorName} amount={ui.txtHonor} />
      <Yield name={ui.txtCoinName} amount={ui.txtCoin} />
    </layout>
    <node name="ndLeftBtns" left={8} top={LEFT_TOP}>
      {use(side_columns, { bind: leftColumns, ...GAP, room: END - LEFT_TOP })}
      {use(main_btns_unit, { posType: 1, pfbBtn: side_button, pnlBtns: leftColumns })}
    </node>
    <layout align="end" right={8} top={RIGHT_TOP}>
      <node name="ndRightBtns">
        {use(side_columns, { bind: rightColumns, ...GAP, align: 'end', room: END - RIGHT_TOP - FOLD_HEIGHT })}
        {use(main_btns_unit, {
          posType: 3,
          pfbBtn: side_button,
          pnlBtns: rightColumns,
          ndFoldBtn: fold,
          numFoldBtnId: FOLDING,
        })}
      </node>
      <button node={fold} width={BUTTON.width} height={FOLD_HEIGHT}>
        <node frame="ico-arrow" rotation={90} scale={0.8} />
      </button>
    </layout>
    <node node={ui.ndBotBtn} centerX={0} bottom={248} width={720} height={BUTTON.height}>
      <RoundIcon {...BUTTON} left={20} icon="icon-formation" text="布阵" click={ui.didClickEmbattle} />
      <RoundIcon {...BUTTON} right={118} icon="icon-recruit" text="招募" click={ui.didClickDrawCard}>
        <Badge id={RECRUITMENT} />
      </RoundIcon>
    </node>
  </node>
));
