import type { Holder, Label, Members, Node, Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import type { countdown } from '../../../kit/controls/countdown';
import { full } from '../../../kit/full';
import { Banner } from '../../../kit/offers/banner';
import { look } from '../../../kit/text';

interface PaymentPageProps extends Holder {
  title: string;
  time?: Slot<countdown>;
  /** What was paid. */
  paid: Slot<Label>;
  btnRecharge: Slot<Node>;
  ui: Members<{ didClickRecharge(): void }>;
}

/** A page that rewards payments: a banner, and below how much it was, beside the way to the shop. */
export const PaymentPage = ({ title, time, paid, btnRecharge, ui, children }: PaymentPageProps) => (
  <node {...full}>
    <Banner theme="gold" title={title} time={time} top={22} centerX={0} />
    {children}
    <label bind={paid} left={34} bottom={46} {...look.body} />
    <TextButton
      role="jade"
      text="前往充值"
      node={btnRecharge}
      right={22}
      bottom={20}
      width={242}
      height={80}
      click={ui.didClickRecharge}
    />
  </node>
);
