import {
  Block,
  type Children,
  type Holder,
  type Label,
  type Members,
  type Node,
  ref,
  type Slot,
  set,
  use,
} from '../engine';
import type { Click } from './button';
import { full } from './full';
import { look } from './text';
import type { Closable } from './window';
import { window_fit } from './window_fit';

const WIDTH = 620;
const GAP = 8;

/** She guides the player, and looks over the upper edge of a window that asks or tells something. */
export const Lady = () => <node frame="lady-peek" left={6} top={-169} width={144} height={187} />;

interface PopupScript extends Closable {
  popupNode: Node | undefined;
  winMask: boolean;
  switch: boolean;
}

interface PopupProps extends Holder {
  /** What lies on the silk below its contents. */
  ground?: Children;
  /** Far hills along its foot, where there may be more room than contents. */
  hills?: boolean;
  /** The script's members: the popup binds what its base needs. */
  view: Members<PopupScript>;
  title: string;
  titleLabel?: Slot<Label>;
  /** Without it the window is as high as its contents, which then stand one below the other. */
  height?: number;
  /** The window with its frame, where the script changes its size: then it needs a `height` to begin with. */
  frame?: Slot<Node>;
  /** What the close button does, where it is more than closing. */
  close?: Click;
  closeNode?: Slot<Node>;
  /** Whether a tap beside the window closes it too. */
  tapToClose?: boolean;
}

/** A window over the dimmed screen. Its content counts from the middle of the window. */
export const Popup = ({
  view,
  title,
  titleLabel,
  height,
  frame,
  close,
  closeNode,
  tapToClose = true,
  ground,
  hills,
  children,
}: PopupProps) => {
  const body = ref();
  return (
    <node {...full}>
      {set(view.winMask, true)}
      {set(view.switch, tapToClose)}
      <node node={view.popupNode}>
        <node node={frame ?? body} frame="panel-window" width={WIDTH} height={height ?? 0}>
          {use(Block)}
          {hills && <node frame="peaks" centerX={0} bottom={34} />}
          {ground}
          {height === undefined ? (
            <layout type="vertical" align="center" spacingY={GAP} top={58} centerX={0}>
              {use(window_fit, { frame: body })}
              {children}
            </layout>
          ) : (
            children
          )}
          <node frame="title" width={350} centerX={0} top={-46}>
            {use(Block)}
            <label y={4} {...look.windowTitle} string={title} bind={titleLabel} />
          </node>
          <button node={closeNode} frame="btn-close" right={-26} top={-30} quick click={close ?? view.close} />
        </node>
      </node>
    </node>
  );
};
