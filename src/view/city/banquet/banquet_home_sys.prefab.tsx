/*
 * Builds two pages in one view: the list of banquets, and a single banquet with its seats, guest
 * lines and buttons. The second page starts inactive, and the view swaps the two by switching
 * `ndHomeBase` and `ndHomeEnter`. Small and grand feasts lie over each other at the same spot, as
 * do the buttons to join and to invite, because the view activates one of each pair when a banquet
 * is chosen.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Comments } from '../../../kit/effects/comments';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel, Plate } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { banquet_home_sys } from './banquet_home_sys';
import banquet from './banquet_home_unit.prefab';
import guest from './banquet_txt_unit.prefab';
import { Diner, GardenFeast, HallFeast } from './seats';

/** Of the scene that closes the list. */
const CLOSING = 296;
/**
 * Seat numbers of the small feast. They index `ndNorAddPeo`, which the view fills in guest order,
 * so seat 0 goes to the first guest.
 */
const FOUR = [0, 1, 2, 3];
/**
 * The same for the grand feast and `ndHighAddPeo`: seats 0 to 7.
 */
const EIGHT = [...FOUR, 4, 5, 6, 7];

/**
 * The list ends at 94 + 1004 = 1098, and the closing scene begins 8 below it at 1106 with no
 * height of its own. On the second page the label "虚位以待" shares the panel with the guest list; the
 * view shows it while there are no guests.
 */
export default prefab(banquet_home_sys, ui => (
  <node {...full}>
    <node node={ui.ndHomeBase} {...full}>
      <node frame="panel-lacquer" width={696} height={92} top={0} centerX={0}>
        <node frame="itemicon/prestige" left={26} centerY={0} width={52} height={52} />
        <label bind={ui.txtPres} left={92} centerY={0} {...look.accent} fontSize={28} />
        <TextButton role="silk" text="宴会记录" width={206} height={76} right={8} centerY={0} click={ui.didClickLog} />
      </node>
      <List
        bind={ui.vwHomeAll}
        item={banquet}
        spacing={8}
        padding={8}
        width={712}
        height={1004}
        top={94}
        centerX={0}
        grows={36}
      />
      {/* only in high windows */}
      <FramedScene picture="scene/hall-tables" height={0} top={1106} centerX={0} grows={CLOSING}>
        <Diner name="zhangfei" number={0} x={-196} y={18} size={0.32} />
        <Figure name="dancer" y={16} size={0.4} />
        <Diner name="zhouyu" number={2} x={196} y={18} size={0.32} mirrored />
      </FramedScene>
    </node>
    <node node={ui.ndHomeEnter} {...full} active={false}>
      <GardenFeast node={ui.ndNormalBan} seats={FOUR.map(seat => ui.ndNorAddPeo[seat])} top={6} centerX={0} />
      <HallFeast node={ui.ndHighBan} seats={EIGHT.map(seat => ui.ndHighAddPeo[seat])} top={6} centerX={0} />
      <Comments bind={ui.toasts} width={676} height={170} top={150} centerX={0} />
      <Plate label={ui.txtBanquetName} width={392} top={4} centerX={0} />
      <node frame="pill" width={304} height={42} top={89} centerX={0}>
        <label bind={ui.txtLeftTime} {...look.scene} />
      </node>
      <Panel top={720} bottom={120} centerX={0}>
        <node width={640} top={14} bottom={14} centerX={0}>
          <List bind={ui.vwBanquetLog} item={guest} {...full} />
        </node>
        <label node={ui.ndNoLog} {...look.note} fontSize={28} string="虚位以待" />
      </Panel>
      <TextButton role="silk" text="返回" width={218} height={84} left={14} bottom={20} click={ui.didClickLeave} />
      <TextButton
        node={ui.ndSendBtn}
        text="入席"
        width={296}
        height={84}
        right={14}
        bottom={20}
        click={ui.didClickSend}
      />
      <TextButton
        node={ui.ndShareBtn}
        text="邀请"
        width={296}
        height={84}
        right={14}
        bottom={20}
        click={ui.didClickShareBtn}
      />
    </node>
  </node>
));
