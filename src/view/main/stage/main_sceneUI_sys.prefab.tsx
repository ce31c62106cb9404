import { BUTTON } from '../../../../content/names';
import { Block, type Label, type Node, prefab, ref, type Slot, set, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { Press, RoundIcon, TextButton, withLine } from '../../../kit/button';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import side_button from '../hud/main_btn_unit.prefab';
import { main_btns_unit } from '../hud/main_btns_unit';
import { online_box } from '../hud/online_box';
import { side_columns } from '../hud/side_columns';
import { STAGE_REWARDS } from './badges';
import { main_sceneUI_sys } from './main_sceneUI_sys';

const ROUND = { width: 88, height: 88 };
/** Between buttons, and between columns. */
const GAP = { spacingX: 12, spacingY: 18 };
/** It must keep its height, so it is scaled as a whole. */
const PLATE_SCALE = 0.89;
/** Where the columns end: the units fight below, the enemies nearer to the edge. */
const [LEFT_END, RIGHT_END] = [450, 460];
/** So many columns find room beside the plate; the others begin below it. */
const PLATE = { columns: 2, end: 190 };
const LEFT_TOP = 124;
const RIGHT_TOP = 70;
const FOLD_HEIGHT = 72;
/** After all side buttons. */
const LAST = 1000;

/** A long reward reaches over the box almost to the screen's edge. */
const REWARD = { y: -31, width: 96, height: 28, align: 'center', overflow: 'shrink', fontSize: 22 } as const;

const DOT = 20;
const DOT_RIM = 0x5c1418;
const [DOT_ON, DOT_OFF] = [0xffd56a, 0x5a4150];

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

/** One of the idle fights before an automatic challenge. */
const Dot = ({ lit, x }: { lit: Slot<Node>; x: number }) => (
  <fill x={x} y={44} width={DOT} height={DOT} radius={DOT / 2} color={DOT_RIM}>
    <fill width={DOT - 6} height={DOT - 6} radius={DOT / 2 - 3} color={DOT_OFF} />
    <fill node={lit} width={DOT - 6} height={DOT - 6} radius={DOT / 2 - 3} color={DOT_ON} />
  </fill>
);

/** No wider, so that it leaves the countdown above readable. */
const SHINE = 136;
/** The box that opens after a while online. */
const box = { place: ref(), button: ref(), shine: ref(), name: ref<Label>(), time: ref<Label>() };
const leftColumns = ref<side_columns>();
const rightColumns = ref<side_columns>();
const fold = ref();

export default prefab(main_sceneUI_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {use(online_box, {
      ndBox: box.place,
      ndButton: box.button,
      ndPoint: box.shine,
      txtItemName: box.name,
      txtLeftTime: box.time,
    })}
    <node frame="plate" top={69} centerX={0} scale={PLATE_SCALE} />
    <layout type="horizontal" align="center" spacingX={18} centerX={0} top={88}>
      <label bind={ui.txtMissionNum} {...look.plate} fontSize={31} />
      <label bind={ui.txtMissionName} {...look.plate} fontSize={31} />
    </layout>
    <layout type="horizontal" spacingX={22} top={156} centerX={0}>
      <Yield name={ui.txtHonorName} amount={ui.txtHonor} />
      <Yield name={ui.txtCoinName} amount={ui.txtCoin} />
    </layout>
    <node name="ndLeftBtns" left={8} top={LEFT_TOP}>
      {use(side_columns, {
        bind: leftColumns,
        ...GAP,
        room: LEFT_END - LEFT_TOP,
        free: PLATE.columns,
        drop: PLATE.end - LEFT_TOP,
      })}
      {use(main_btns_unit, { posType: 1, pfbBtn: side_button, pnlBtns: leftColumns })}
      <node node={box.place} {...ROUND} z={LAST} active={false}>
        <Press node={box.button} {...withLine(ROUND.width, 24)}>
          <node y={8} scale={0.86}>
            <node node={box.shine} frame="glow" y={2} width={SHINE} height={SHINE} />
            <node frame="btn-round" {...ROUND} />
            <node frame="icon-chest" y={5} width={56} height={56} />
          </node>
          <label bind={box.name} {...look.scene} {...REWARD}>
            {use(Block)}
          </label>
          <label bind={box.time} y={-53} {...look.accent} fontSize={20} />
        </Press>
      </node>
    </node>
    <layout align="end" right={8} top={RIGHT_TOP}>
      <node name="ndRightBtns">
        {use(side_columns, {
          bind: rightColumns,
          ...GAP,
          align: 'end',
          room: RIGHT_END - RIGHT_TOP - FOLD_HEIGHT,
          free: PLATE.columns,
          drop: PLATE.end - RIGHT_TOP,
        })}
        {use(main_btns_unit, {
          posType: 3,
          pfbBtn: side_button,
          pnlBtns: rightColumns,
          ndFoldBtn: fold,
          numFoldBtnId: BUTTON.fold,
        })}
      </node>
      <button node={fold} width={ROUND.width} height={FOLD_HEIGHT}>
        <node frame="ico-arrow" rotation={90} scale={0.8} />
      </button>
    </layout>
    <node node={ui.ndBotBtn} centerX={0} bottom={248} width={720} height={ROUND.height}>
      <RoundIcon {...ROUND} left={20} icon="icon-formation" text="布阵" click={ui.didClickEmbattle}>
        <Badge id={BUTTON.lineup} />
      </RoundIcon>
      <node node={ui.ndMidBtn} width={720} height={ROUND.height}>
        <RoundIcon {...ROUND} left={118} icon="icon-auto" text="自动" click={ui.didClickAuto}>
          <node node={ui.ndAutoProGress} frame="check-on" right={-4} top={-4} width={34} height={34} />
        </RoundIcon>
        <TextButton
          node={ui.ndChallenge}
          y={-1}
          role="main"
          width={265}
          height={88}
          text="挑战首领"
          click={ui.didClickChallengeEnemy}
        >
          {[-1, 0, 1].map((place, i) => (
            <Dot lit={ui.ndAutoPoint[i]} x={30 * place} />
          ))}
        </TextButton>
      </node>
      <RoundIcon
        {...ROUND}
        right={118}
        icon="icon-recruit"
        text="招募"
        btnId={BUTTON.recruitment}
        click={ui.didClickDrawCard}
      >
        <Badge id={BUTTON.recruitment} />
      </RoundIcon>
      <RoundIcon {...ROUND} right={20} icon="icon-chest" text="宝箱" click={ui.didClickMissionReward}>
        <Badge id={STAGE_REWARDS} />
      </RoundIcon>
    </node>
  </node>
));
