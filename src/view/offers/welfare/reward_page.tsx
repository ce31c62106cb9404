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
  /** Stands in the banner, and counts from its middle. */
  children?: Children;
}

/** A page of the welfare hub: a banner over a list of rewards. */
export const RewardPage = <R extends Row>({ theme, title, bind, item, spacing = 8, children }: RewardPageProps<R>) => (
  <node {...full}>
    <Banner theme={theme} title={title} top={16} centerX={0}>
      <node left={8} right={8} top={8} bottom={8} clips>
        {children}
      </node>
    </Banner>
    <List bind={bind} item={item} spacing={spacing} width={664} top={158} bottom={14} centerX={0} />
  </node>
);
