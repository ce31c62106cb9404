/*
 * Sets a milestone track above a list of reward rows, inside the shared payment page. A chosen
 * step goes to didChooseStep, which moves the list below to the matching row. The title comes from
 * the caller, so the layout itself names no activity.
 */
import type { Members } from '../../../engine';
import { List } from '../../../kit/list';
import { Milestones } from '../../../kit/offers/milestones';
import { PaymentPage } from './payment_page';
import row from './recharge_one_unit.prefab';
import type { recharge_total_sys } from './recharge_total_sys';

interface TotalPageProps {
  ui: Members<recharge_total_sys>;
  title: string;
}

/** Sums that are reached, each with its reward. */
export const TotalPage = ({ ui, title }: TotalPageProps) => (
  <PaymentPage title={title} time={ui.time} paid={ui.txtPaid} btnRecharge={ui.btnRecharge} ui={ui}>
    <Milestones bind={ui.track} choose={ui.didChooseStep} top={158} centerX={0} />
    <List bind={ui.svRewards} item={row} spacing={8} width={664} top={326} bottom={112} centerX={0} />
  </PaymentPage>
);
