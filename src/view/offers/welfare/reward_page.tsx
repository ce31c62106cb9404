import type { ScrollView } from '../../../core/list/scroll_view';
import type { Row, RowPrefab } from '../../../core/list/scroll_view_item';
import type { Children, Slot } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Banner } from '../../../kit/offers/banner';

interface RewardPageProps<R extends Row> {
  theme: Parameters<typeof Banner>[0]['theme'];
  title: string;
  bind: Slot<ScrollView<R>>;
  item: RowPrefab<NoInfer<R>>;
  spacing?: number;
  guest?: Children;
  /** A high window has room for more rows than there are: it shows more of the picture. */
  isShort?: boolean;
}

/** A page of the welfare hub: a banner over a list of rewards. */
export const RewardPage = <R extends Row>({
  theme,
  title,
  bind,
  item,
  spacing = 8,
  guest,
  isShort,
}: RewardPageProps<R>) => (
  <node {...full}>
    <Banner theme={theme} title={title} guest={guest} top={22} centerX={0} />
    <List
      bind={bind}
      item={item}
      spacing={spacing}
      width={664}
      top={156}
      {...(isShort ? { height: 700 } : { bottom: 14 })}
      centerX={0}
    />
  </node>
);
