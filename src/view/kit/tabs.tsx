import { type Node, type NodeProps, ref, type Slot, type Source, use } from '../../engine';
import { Badge } from './badge';
import { tab_bar } from './tab_bar';
import { look } from './text';

const GAP = 4;
const WIDEST = 160;
const HEIGHT = 76;

interface TabProps {
  node: Slot<Node>;
  cover: Slot<Node>;
  text: string;
  width: number;
  badge?: number;
}

const Tab = ({ node, cover, text, width, badge }: TabProps) => {
  const fit = { string: text, width: width - 16, height: 40, align: 'center', overflow: 'shrink' } as const;
  return (
    <button node={node} frame="tab-off" width={width} height={HEIGHT} zoom={1}>
      <label y={-6} {...look.tabOff} {...fit} />
      <node node={cover} frame="tab-on" width={width} height={HEIGHT} active={false}>
        <label y={-2} {...look.tabOn} {...fit} />
      </node>
      {badge !== undefined && <Badge id={badge} />}
    </button>
  );
};

interface TabBarProps extends Pick<NodeProps, 'left' | 'top' | 'x' | 'y'> {
  /** The script's way to choose a tab itself, as it must for the first. */
  bind: Slot<tab_bar>;
  tabs: readonly string[];
  /** Shows the page of an index. */
  choose: Source<(index: number) => void>;
  /** Keys of the tabs' red points. */
  badges?: readonly number[];
  /** What all tabs share. */
  width?: number;
}

/** Tabs in a row, for the upper edge of a panel. */
export const TabBar = ({ bind, tabs, choose, badges, width = 696, ...rest }: TabBarProps) => {
  const nodes = tabs.map(() => ref());
  const covers = tabs.map(() => ref());
  const share = Math.min(WIDEST, (width + GAP) / tabs.length - GAP);
  return (
    <layout type="horizontal" spacingX={GAP} anchor={[0, 0]} {...rest}>
      {use(tab_bar, { bind, tabs: nodes, covers, chosen: choose })}
      {tabs.map((text, i) => (
        <Tab node={nodes[i]} cover={covers[i]} text={text} width={share} badge={badges?.[i]} />
      ))}
    </layout>
  );
};
