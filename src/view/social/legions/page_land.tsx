import type { Holder } from '../../../engine';
import { HEADER, NAVIGATION, WIDTH } from '../../../kit/window';

/** Units that the tabs take above each page of a legion. */
export const TABS = 86;

/** For the landscape of a legion's page: it reaches from the tabs to the lower end of the window. */
export const PageLand = ({ children }: Holder) => (
  <node width={3 * WIDTH} centerX={0} top={0} bottom={-NAVIGATION} clips>
    <node width={WIDTH} centerX={0} top={-HEADER - TABS} bottom={0}>
      {children}
    </node>
  </node>
);
