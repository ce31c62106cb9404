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
}

/** A page of the welfare hub: a banner, which grows in a high window, over a list of few rewards. */
export const RewardPage = <R extends Row>({ theme, title, bind, item, spacing = 8, guest }: RewardPageProps<R>) => (
  <node {...full}>
    <Banner theme={theme} title={title} guest={guest} top={22} centerX={0} />
    <List bind={bind} item={item} spacing={spacing} width={664} top={156} height={700} centerX={0} />
  </node>
);
