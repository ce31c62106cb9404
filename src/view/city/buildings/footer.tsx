/*
 * Lays out the strip at the foot of views whose building pays by itself: present level, arrow,
 * next level and the upgrade column. The markup just binds nodes; the texts and what is hidden
 * come from the script behind `ui`.
 */
import type { Label, Members, Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { TopSeal } from './upgrade';
import type { yielding_base } from './yielding_base';

/**
 * The boxes stand at -232 and 12, so 44 stay free between them, from -132 to -88, and the arrow at
 * -110 is in the middle of that.
 */
const BOX = { width: 200, height: 86 };

interface LevelProps {
  name: Slot<Label>;
  paid: Slot<Label>;
  color?: string;
}

/**
 * A colour is spread in after the look, so it wins when given; without one nothing is spread and
 * the look keeps its own.
 */
const Level = ({ name, paid, color }: LevelProps) => (
  <>
    <label bind={name} y={18} {...look.value} {...(color && { color })} />
    <label bind={paid} y={-18} {...look.note} fontSize={22} {...(color && { color })} />
  </>
);

/** What a building pays now and with the next level, and the button that raises it. */
export const UpgradeFooter = ({ ui }: { ui: Members<yielding_base> }) => (
  <node frame="row" width={696} height={176} bottom={12} centerX={0}>
    <node node={ui.ndLeft} frame="panel-well" {...BOX} x={-232} y={26}>
      <Level name={ui.txtPreLv} paid={ui.txtPreSpeed} />
    </node>
    <node node={ui.ndArrow} frame="ico-arrow" x={-110} y={26} scale={0.7} />
    <node node={ui.ndRight} frame="panel-gain" {...BOX} x={12} y={26}>
      <Level name={ui.txtNextLv} paid={ui.txtNextSpeed} color="#1c6f5c" />
    </node>
    <label bind={ui.txtTopDes} left={20} bottom={20} {...look.note} fontSize={22} />
    <TopSeal ui={ui} x={232} scale={1.3} />
    <node node={ui.ndBotBtn} right={14} top={0} width={206} height={176}>
      <layout node={ui.ndGoods} type="horizontal" align="center" spacingX={6} top={14} centerX={0}>
        <node frame="ico-support" width={36} height={36} />
        <label bind={ui.txtGoodsNum} {...look.value} />
      </layout>
      <label bind={ui.txtUpTime} top={16} centerX={0} {...look.value} fontSize={28} />
      <TextButton text="升级" label={ui.txtBtnName} width={206} height={92} bottom={16} click={ui.didClickUpLv} />
    </node>
  </node>
);
