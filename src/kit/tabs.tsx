import { type Label, type Node, type NodeProps, ref, type Slot, type Source, use } from '../engine';
import { Badge } from './badge';
import { tab_bar } from './tab_bar';
import { look } from './text';

const GAP = 4;
const WIDEST = 160;
export const TAB_HEIGHT = 76;

const full = { left: 0, right: 0, top: 0, bottom: 0 };
const word = { left: 8, right: 8, height: 40, align: 'center', overflow: 'shrink' } as const;

/** How a tab looks at rest and chosen: "tab" on the upper edge of a panel, "button" anywhere, "row" to pick on silk. */
const FACES = {
  tab: [
    { frame: 'tab-off', text: { ...look.tabOff, centerY: -6 } },
    { frame: 'tab-on', text: { ...look.tabOn, centerY: -2 } },
  ],
  button: [
    { frame: 'btn-mini', text: { ...look.buttonSilk, fontSize: 26, centerY: 3, left: 16, right: 16 } },
    { frame: 'btn-red', text: { ...look.buttonRed, fontSize: 26, centerY: 3, left: 16, right: 16 } },
  ],
  row: [
    { frame: 'row', text: { ...look.name, fontSize: 26, centerY: 1 } },
    { frame: 'row-on', text: { ...look.name, fontSize: 26, centerY: 1 } },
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
}

/** Both faces of a tab, as large as the button around them. */
export const TabFaces = ({ parts, kind = 'tab', text }: TabFacesProps) => {
  const [rest, chosen] = FACES[kind];
  return (
    <>
      <node node={parts.ndNormal} frame={rest.frame} {...full}>
        <label bind={parts.txtNormalName} string={text} {...word} {...rest.text} />
      </node>
      <node node={parts.ndSelect} frame={chosen.frame} {...full} active={false}>
        <label bind={parts.txtSelName} string={text} {...word} {...chosen.text} />
      </node>
    </>
  );
};

/** What each of some tabs gets of the width that they share. */
export function tabWidth(count: number, width = 696): number {
  return Math.min(WIDEST, (width + GAP) / count - GAP);
}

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
export const TabBar = ({ bind, tabs, choose, badges, width, ...rest }: TabBarProps) => {
  const nodes = tabs.map(() => ref());
  const covers = tabs.map(() => ref());
  return (
    <layout type="horizontal" spacingX={GAP} anchor={[0, 0]} {...rest}>
      {use(tab_bar, { bind, tabs: nodes, covers, chosen: choose })}
      {tabs.map((text, i) => (
        <button node={nodes[i]} width={tabWidth(tabs.length, width)} height={TAB_HEIGHT} zoom={1}>
          <TabFaces parts={{ ndSelect: covers[i] }} text={text} />
          {badges && <Badge id={badges[i]} />}
        </button>
      ))}
    </layout>
  );
};
