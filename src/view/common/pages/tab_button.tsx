import type { Button, Holder, Members, WidgetProps } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { TAB_HEIGHT, TabFaces } from '../../../kit/tabs';
import type { TabLook } from './tab_look';

interface TabButtonProps extends WidgetProps<Button>, Holder {
  /** The unit's members. */
  ui: Pick<Members<TabLook>, 'btnShop' | 'ndNormal' | 'ndSelect' | 'txtNormalName' | 'txtSelName' | 'redPoint'>;
  kind?: Parameters<typeof TabFaces>[0]['kind'];
  /** Room for a picture before the name. */
  indent?: number;
}

/** Groups hang from the title bar, which would cover a part of it. */
const BELOW_TITLE: Record<string, number> = { group: 2, festival: 10 };

/** The nodes of a tab unit. */
export const TabButton = ({ ui, kind, indent, children, ...rest }: TabButtonProps) => (
  <button bind={ui.btnShop} width={132} height={TAB_HEIGHT} zoom={1} {...rest}>
    <TabFaces parts={ui} kind={kind} indent={indent} />
    <Badge id={0} bind={ui.redPoint} top={BELOW_TITLE[kind ?? '']} />
    {children}
  </button>
);
