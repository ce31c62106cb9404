import { Button, type Label, type Node, type NodeProps, type Slot, type WidgetProps } from '../../engine';
import { look } from './text';

const WIDTH = 620;

interface PopupProps extends Pick<NodeProps, 'children'> {
  title: string;
  titleLabel?: Slot<Label>;
  close: WidgetProps<Button>['click'];
  closeNode?: Slot<Node>;
  height: number;
}

/** A window over a dimmed screen. Its content counts from the middle of the window. */
export const Popup = ({ title, titleLabel, close, closeNode, height, children }: PopupProps) => (
  <node left={0} right={0} top={0} bottom={0}>
    <sprite frame="mask" type="tiled" left={0} right={0} top={0} bottom={0}>
      <Button zoom={1} />
    </sprite>
    <node frame="panel-window" width={WIDTH} height={height}>
      {children}
      <node frame="title" width={346} height={80} y={height / 2 - 4}>
        <label y={4} {...look.windowTitle} string={title} bind={titleLabel} />
      </node>
      <button node={closeNode} frame="btn-close" x={WIDTH / 2 - 12} y={height / 2 - 8} click={close} />
    </node>
  </node>
);
