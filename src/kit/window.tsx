import {
  type Button,
  type Children,
  type Holder,
  type Label,
  type Members,
  type Slot,
  set,
  use,
  type WidgetProps,
} from '../engine';
import { DESIGN } from '../global/limits';
import { ArrowButton, type Click } from './button';
import { full } from './full';
import { room } from './room';
import { look } from './text';

/** Of the content: wider windows only show more of the ground. */
export const WIDTH = 720;
export const HEADER = 96;
/** Of tabs or a bar at the lower end of the screen. */
export const NAVIGATION = 120;
/** Width of the widest window that there is. */
const WIDEST = 960;

interface TitleBarProps {
  title: string;
  titleLabel?: Slot<Label>;
  /** Shows a way back at the left end. */
  back?: Click;
  /** What stands at the right end, such as a currency. */
  children?: Children;
}

interface BackButtonProps extends Pick<WidgetProps<Button>, 'click' | 'node' | 'left' | 'top'>, Holder {}

/** At the upper left end of a screen. */
export const BackButton = ({ children, ...rest }: BackButtonProps) => (
  <ArrowButton step={-1} left={8} top={2} {...rest}>
    {children}
  </ArrowButton>
);

/** The bar at the upper end of a screen, with the title on a plaque. */
export const TitleBar = ({ title, titleLabel, back, children }: TitleBarProps) => (
  <sprite frame="header" type="tiled" left={0} right={0} top={0} height={HEADER}>
    <node frame="title" width={310} y={3}>
      <label
        bind={titleLabel}
        y={4}
        width={236}
        height={60}
        align="center"
        overflow="shrink"
        {...look.windowTitle}
        string={title}
      />
    </node>
    {back && <BackButton click={back} />}
    {children}
  </sprite>
);

/** A bar at the lower end of a screen. Its ground reaches the sides of the window. */
export const LowerBar = ({ children }: Holder) => (
  <node left={0} right={0} bottom={0} height={NAVIGATION}>
    <sprite frame="nav" type="tiled" width={WIDEST} height={NAVIGATION} />
    {children}
  </node>
);

interface RuleButtonProps extends Pick<WidgetProps<Button>, 'click' | 'node' | 'right' | 'top'> {
  size?: number;
}

/** A question mark that tells rules: those of the screen, from the right end of the title bar, or others elsewhere. */
export const RuleButton = ({ size = 80, ...rest }: RuleButtonProps) => (
  <button frame="btn-round" right={8} top={2} width={size} height={size} {...rest}>
    <label y={3} {...look.accent} fontSize={Math.round(0.58 * size)} bold={900} string="?" />
  </button>
);

/** What the player has, at the right end of the title bar. */
export const CornerText = ({ label, width }: { label: Slot<Label>; width: number }) => (
  <node frame="pill" right={10} top={20} width={width} height={44}>
    <label bind={label} width={width - 22} height={36} align="center" overflow="shrink" {...look.scene} />
  </node>
);

/** Along the lower end of a ground that shows. */
const HILLS = { width: 800, height: 375 };

/** The script of a view, as far as its frame calls it. */
export interface Closable {
  hideMain: boolean;
  close(): void;
}

interface WindowProps extends Holder {
  /** The script's members. */
  view: Members<Closable>;
  title: string;
  titleLabel?: Slot<Label>;
  /** What stands at the right end of the title bar. */
  corner?: Children;
  /** For the screens behind the tabs at the lower end: these stay in sight, and lead away. */
  tabbed?: boolean;
  /** Another way back than closing; with tabs there is none else. */
  back?: Click;
}

/** A screen of its own on lacquer. Its content counts from the middle of the room below the title bar. */
export const Window = ({ view, title, titleLabel, corner, tabbed, back, children }: WindowProps) => {
  const bottom = tabbed ? NAVIGATION : 0;
  return (
    <node {...full}>
      {set(view.hideMain, true)}
      <node frame="lacquer" {...full} />
      <sprite frame="ground" type="tiled" {...full} />
      {/* only a high window has room for it */}
      <node left={0} right={0} top={DESIGN.height} bottom={bottom} clips>
        <node frame="wash" top={0} centerX={0} width={HILLS.width} height={HILLS.height} />
      </node>
      <node width={WIDTH} centerX={0} top={HEADER} bottom={bottom}>
        {use(room, { design: DESIGN.height - HEADER - bottom })}
        {children}
      </node>
      <TitleBar title={title} titleLabel={titleLabel} back={back ?? (tabbed ? undefined : view.close)}>
        {corner}
      </TitleBar>
    </node>
  );
};
