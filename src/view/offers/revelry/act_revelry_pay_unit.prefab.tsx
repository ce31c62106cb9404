/*
 * Builds the page of the three sums: the price and the great reward on top, a strip of tabs, and
 * the list of days in the panel below. The tab bar calls ui.showTier with the chosen place, upon
 * which act_revelry_pay_unit fills the price, the list and the great reward again. Only the texts
 * that never change are written here; the others are bound and stay empty until then.
 */
import { type Node, prefab, ref, set, use } from '../../../engine';
import { Press, TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Stamp } from '../../../kit/offers/stamps';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { tab_bar } from '../../../kit/tab_bar';
import { TAB_HEIGHT, TabFaces, tabWidth } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { RuleButton } from '../../../kit/window';
import day from './act_revelry_pay_award_unit.prefab';
import { act_revelry_pay_unit } from './act_revelry_pay_unit';
import { RevelryPage } from './revelry_page';

/**
 * The tab at place 0 stands for tier 1 in the rules, so a fourth tab also needs days with tier 4
 * there.
 */
const TIERS = 3;
/**
 * Number and currency sign share this look and differ only in size, 124 and 54; both stand at the
 * lower end of their layout.
 */
const PRICE = { font: 'body', bold: 900, color: '#ffd23c', outline: { width: 6, color: 0x8e1d1d } } as const;

/**
 * The label for an unmet goal, the pay button, the claim button and the stamp share one node of
 * 168 by 72. This works because showGreat makes their conditions exclude each other; a further
 * state would need the same care.
 */
export default prefab(act_revelry_pay_unit, ui => {
  // Two lists of three refs, made first because tab_bar takes them before the buttons are drawn.
  // tabs holds the buttons and covers the faces of the chosen state, so both must keep the same
  // order. The labels go in pairs into ui.tabNames: the tab at place 1 fills 2 with its normal
  // name and 3 with the selected one.
  const [tabs, covers] = [0, 1].map(() => Array.from({ length: TIERS }, () => ref<Node>()));
  return (
    <RevelryPage>
      {set(ui.winFull, true)}
      <FramedScene picture="scene/festival-treasury" width={684} height={270} top={20} centerX={0}>
        <layout type="horizontal" align="end" left={24} bottom={95}>
          <label bind={ui.lbPrice} {...PRICE} fontSize={124} />
          <label string="元" {...PRICE} fontSize={54} />
        </layout>
        <node frame="panel-lacquer" width={326} height={242} right={10}>
          <layout type="horizontal" align="center" spacingX={8} top={18} centerX={0}>
            <label bind={ui.lbGreat} {...look.accent} font="title" fontSize={28} />
            <label bind={ui.lbGreatDays} {...look.scene} />
          </layout>
          <ItemRow bind={ui.greatItems} size={72} spacingX={6} top={64} centerX={0} />
          <node width={168} height={72} bottom={22} centerX={0}>
            <label bind={ui.lbUnmet} string="未达成" {...look.onDark} fontSize={24} />
            <Press node={ui.btnPay} frame="btn-price" width={160} height={68} click={ui.onClickFinalPay}>
              <label string="充值" x={12} y={3} {...look.scene} fontSize={28} />
            </Press>
            <TextButton node={ui.btnClaim} text="领取" width={160} height={72} click={ui.onClickFinalAwardGet} />
            <Stamp kind="got" node={ui.ndTaken} />
          </node>
          <RuleButton size={56} right={12} top={172} click={ui.onClickFinalAwardInfo} />
        </node>
      </FramedScene>
      <layout type="horizontal" spacingX={4} top={308} centerX={0}>
        {use(tab_bar, { bind: ui.tabs, tabs, covers, chosen: ui.showTier })}
        {tabs.map((tab, place) => (
          <button node={tab} width={tabWidth(TIERS)} height={TAB_HEIGHT} zoom={1}>
            <TabFaces
              parts={{
                ndSelect: covers[place],
                txtNormalName: ui.tabNames[2 * place],
                txtSelName: ui.tabNames[2 * place + 1],
              }}
            />
          </button>
        ))}
      </layout>
      <Panel top={382} bottom={16} centerX={0}>
        <List bind={ui.svDays} item={day} spacing={10} width={668} top={14} height={550} centerX={0} />
        <label bind={ui.lbNote} bottom={28} centerX={0} {...look.note} />
      </Panel>
    </RevelryPage>
  );
});
