import {
  type Holder,
  type Label,
  type Node,
  type NodeProps,
  ref,
  type Scroll,
  type Slot,
  type Source,
  use,
} from '../engine';
import { Badge } from './badge';
import { full } from './full';
import { tab_bar } from './tab_bar';
import { tab_strip } from './tab_strip';
import { look } from './text';

const GAP = 4;
const WIDEST = 346;
export const TAB_HEIGHT = 76;

/** Joins a chosen page to the panel below, if the tabs come after that. */
const SILK = '#fbf1d8';

const word = { left: 8, right: 8, height: 40, align: 'center', overflow: 'shrink' } as const;

/**
 * How a tab looks at rest and chosen: "tab" on the upper edge of a panel, "page" on that of one that leads to more
 * pages, "group" and "festival" hang from the title bar under a picture, "index" stands on the right side of a page,
 * "part" of a filter, "button" anywhere, "silk" and "row" to pick on silk and on lacquer.
 */
const FACES = {
  tab: [
    { frame: 'tab-off', text: { ...look.tabOff, centerY: -6 } },
    { frame: 'tab-on', text: { ...look.tabOn, centerY: -2 } },
  ],
  page: [
    { frame: 'tab-off', text: { ...look.tabOff, fontSize: 26, centerY: -4 } },
    { frame: 'tab-page', text: { ...look.heading, fontSize: 26, centerY: -2 } },
  ],
  group: [
    { frame: 'gtab-off', text: { ...look.tabOff, fontSize: 25, centerY: -26 } },
    { frame: 'gtab-on', text: { ...look.tabOn, fontSize: 25, centerY: -26 } },
  ],
  festival: [
    { frame: 'festival-tab', text: { ...look.tabOff, fontSize: 25, centerY: -24 } },
    { frame: 'festival-tab-on', text: { ...look.heading, fontSize: 25, centerY: -24 } },
  ],
  index: [
    { frame: 'index-off', text: { ...look.tabOff, centerY: 1, right: 18 } },
    { frame: 'index-on', text: { ...look.tabOn, centerY: 1, right: 18 } },
  ],
  part: [
    { frame: undefined, text: { ...look.tabOff, centerY: 1 } },
    { frame: 'seg-on', text: { ...look.plate, fontSize: 29, centerY: 2 } },
  ],
  button: [
    { frame: 'btn-mini', text: { ...look.buttonSilk, fontSize: 26, centerY: 3, left: 16, right: 16 } },
    { frame: 'btn-red', text: { ...look.buttonRed, fontSize: 26, centerY: 3, left: 16, right: 16 } },
  ],
  silk: [
    { frame: 'row', text: { ...look.name, color: look.note.color, centerY: 1 } },
    { frame: 'row-on', text: { ...look.name, centerY: 1 } },
  ],
  row: [
    { frame: 'row-dark', text: { ...look.tabOff, fontSize: 26, centerY: 1 } },
    { frame: 'row-on', text: { ...look.heading, fontSize: 26, centerY: 1 } },
  ],
} as const;

interface TabFacesProps {
  parts: {
    readonly ndNormal?: Slot<Node>;
    readonly ndSelect: Slot<Node>;
    readonly txtNormalName?: Slot<Label>;
    readonly txtSelName?: Slot<Label>;
  };
  kind?: keyof typeof FACES;
  text?: string;
  /** Stands before the text. */
  icon?: string;
  /** Room for any other picture there. */
  indent?: number;
}

const ICON = 38;

/** Both faces of a tab, as large as the button around them. */
export const TabFaces = ({ parts, kind = 'tab', text, icon, indent = icon ? ICON + 10 : 0 }: TabFacesProps) => {
  const [rest, chosen] = FACES[kind];
  const place = { ...word, left: word.left + indent };
  return (
    <>
      <node node={parts.ndNormal} frame={rest.frame} {...full}>
        <label bind={parts.txtNormalName} string={text} {...place} {...rest.text} />
      </node>
      <node node={parts.ndSelect} frame={chosen.frame} {...full} active={false}>
        <label bind={parts.txtSelName} string={text} {...place} {...chosen.text} />
        {kind === 'page' && <fill left={9} right={9} bottom={-9} height={16} color={SILK} />}
      </node>
      {icon && <node frame={icon} x={-ICON} y={-5} width={ICON} height={ICON} />}
    </>
  );
};

/** What each of some tabs gets of the width that they share. */
export function tabWidth(count: number, width = 696): number {
  return Math.min(WIDEST, (width + GAP) / count - GAP);
}

const HEIGHTS = { tab: TAB_HEIGHT, page: 80, group: 112, part: 68, silk: 72 };

interface TabsProps {
  tabs: readonly string[];
  kind?: keyof typeof HEIGHTS;
  /** Pictures of a group's tabs. */
  icons?: readonly string[];
  /** Keys of the tabs' red points. */
  badges?: readonly number[];
}

interface TabButtonsProps extends TabsProps {
  nodes: readonly Slot<Node>[];
  covers: readonly Slot<Node>[];
  width: number;
}

const TabButtons = ({ tabs, kind = 'tab', icons, badges, nodes, covers, width }: TabButtonsProps) =>
  tabs.map((text, i) => (
    <button node={nodes[i]} width={width} height={HEIGHTS[kind]} zoom={1}>
      <TabFaces parts={{ ndSelect: covers[i] }} kind={kind} text={text} />
      {icons && <node frame={icons[i]} y={14} scale={0.73} />}
      {badges && <Badge id={badges[i]} />}
    </button>
  ));

interface TabBarProps extends TabsProps, Pick<NodeProps, 'left' | 'top' | 'x' | 'y'> {
  /** The script's way to choose a tab itself, as it must for the first. */
  bind: Slot<tab_bar>;
  /** Shows the page of an index. */
  choose: Source<(index: number) => void>;
  /** What all tabs share. */
  width?: number;
}

/** Tabs in a row, for the upper edge of a panel. */
export const TabBar = ({ bind, tabs, choose, width, kind, icons, badges, ...rest }: TabBarProps) => {
  const nodes = tabs.map(() => ref());
  const covers = tabs.map(() => ref());
  return (
    <layout type="horizontal" spacingX={GAP} anchor={[0, 0]} {...rest}>
      {use(tab_bar, { bind, tabs: nodes, covers, chosen: choose })}
      <TabButtons
        tabs={tabs}
        kind={kind}
        icons={icons}
        badges={badges}
        nodes={nodes}
        covers={covers}
        width={tabWidth(tabs.length, width)}
      />
    </layout>
  );
};

/** Above the tabs and after the last one, for their badges. */
const AIR = 14;
/** What an arrow needs; where tabs are higher it covers them as well. */
const ARROW = 84;

interface StripProps extends Omit<NodeProps, 'node'>, Holder {
  bind: Slot<tab_strip>;
  /** Holds the tabs. */
  content?: Slot<Node>;
  width?: number;
  height?: number;
}

/** Room for any number of tabs: they scroll, and arrows tell where it goes on. */
export const Strip = ({ bind, content, width = 696, height = TAB_HEIGHT, children, ...rest }: StripProps) => {
  const scroll = ref<Scroll>();
  const [back, on] = [ref(), ref()];
  const arrow = { frame: 'strip-more', height: Math.max(height, ARROW), quick: true, bottom: 0, zoom: 1 };
  return (
    <node width={width} height={height} {...rest}>
      {use(tab_strip, { bind, scroll, ndBack: back, ndOn: on })}
      <scroll bind={scroll} vertical={false} horizontal left={0} bottom={0} width={width + AIR} height={height + AIR}>
        <layout node={content} type="horizontal" spacingX={GAP} padRight={AIR} anchor={[0, 0]} y={(-height - AIR) / 2}>
          {children}
        </layout>
      </scroll>
      <button node={back} {...arrow} left={0} scale={[-1, 1]}>
        <node frame="badge" right={8} top={-4} width={28} height={28} />
      </button>
      <button node={on} {...arrow} right={-AIR}>
        <node frame="badge" right={8} top={-4} width={28} height={28} />
      </button>
    </node>
  );
};

interface TabStripProps extends TabBarProps {
  /** Of each tab. */
  each?: number;
}

/** The same as `TabBar` for more tabs than there is room for. */
export const TabStrip = ({ each = 118, width, ...props }: TabStripProps) => {
  const { bind, tabs, choose, kind = 'tab', icons, badges, ...rest } = props;
  const nodes = tabs.map(() => ref());
  const covers = tabs.map(() => ref());
  const strip = ref<tab_strip>();
  return (
    <node width={width} height={HEIGHTS[kind]} anchor={[0, 0]} {...rest}>
      {use(tab_bar, { bind, tabs: nodes, covers, chosen: choose, strip })}
      <Strip bind={strip} width={width} height={HEIGHTS[kind]} left={0} top={0}>
        <TabButtons tabs={tabs} kind={kind} icons={icons} badges={badges} nodes={nodes} covers={covers} width={each} />
      </Strip>
    </node>
  );
};

/** Chooses what a list shows: parts of one bar, on lacquer. */
export const Filter = ({ bind, tabs, choose, badges, width = 648, ...rest }: TabBarProps) => (
  <node frame="seg" width={width} height={76} {...rest}>
    <TabBar bind={bind} tabs={tabs} choose={choose} badges={badges} kind="part" width={width - 12} left={6} top={4} />
  </node>
);
