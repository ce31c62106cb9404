/*
 * Builds the first recharge window: tabs for the sums to pay, and below them a panel with tabs for
 * the days, the rewards and the controls. The scene around it takes its nodes and texts from
 * first_pay2_sys through the props of OfferScene.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import day from '../recharge/recharge_btn_unit.prefab';
import { TabMarks } from '../recharge/tab_marks';
import { Controls } from './controls';
import tier from './first_btn_unit.prefab';
import { first_pay2_sys } from './first_pay2_sys';
import { OfferScene } from './offer_scene';

/**
 * The tiers' list covers 722 to 830 and so reaches 6 into the panel, which starts at 824. The
 * marks share the top of 14 with the day list, so move both together.
 */
export default prefab(first_pay2_sys, ui => (
  <OfferScene
    title="首充豪礼"
    close={ui.close}
    hero={ui.ndHero}
    figure={ui.figure}
    picture={ui.spPic}
    price={ui.rtPrice}
    text={ui.txtText}
    describe={ui.txtDescribe}
    name={ui.txtName}
    des={ui.txtDes}
  >
    <Panel top={824} height={440} centerX={0}>
      <List bind={ui.vwDay} item={day} horizontal spacing={8} width={664} height={76} top={14} centerX={0} />
      <TabMarks marks={[0, 1, 2].map(place => ui.ndShine[place])} top={14} />
      <ItemRow bind={ui.rewards} named top={108} centerX={0} />
      <Controls ui={ui} />
      <label bind={ui.lbNote} bottom={84} centerX={0} {...look.note} string="尚未到领取之日" active={false} />
    </Panel>
    <List
      bind={ui.vwTier}
      item={tier}
      horizontal
      spacing={4}
      padding={8}
      width={684}
      height={108}
      top={722}
      centerX={0}
    />
  </OfferScene>
));
