/*
 * Builds the scrolling tab row of the adventure window and hands its parts to common_button_unit,
 * which the owner reaches through bind. Further node properties, such as top and centerX, go to
 * the outer node.
 */
import { type Node, type NodeProps, ref, type Slot, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import type { tab_strip } from '../../../kit/tab_strip';
import { Strip } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { common_button_unit } from '../../common/pages/common_button_unit';

const HEIGHT = 92;

interface OfferTabsProps extends NodeProps {
  bind: Slot<common_button_unit>;
}

/** Large tabs for as many offers as there are. The script gives them with `setData`. */
export const OfferTabs = ({ bind, ...rest }: OfferTabsProps) => {
  // These refs are made first because the script receives them before the nodes that fill them
  // appear below. The button itself stays inactive and serves as the script's ndButton.
  const [button, content] = [ref<Node>(), ref<Node>()];
  const strip = ref<tab_strip>();
  return (
    <node width={696} height={HEIGHT} {...rest}>
      {use(common_button_unit, { bind, ndButton: button, content, strip })}
      <Strip bind={strip} content={content} width={680} height={HEIGHT} left={8} top={0} />
      <button node={button} frame="tab-off" width={220} height={HEIGHT} zoom={1} active={false}>
        <node frame="tab-on" {...full} active={false} />
        <label name="txtName" {...look.tabOff} left={10} right={10} height={44} align="center" overflow="shrink" />
        <Badge id={0} />
      </button>
    </node>
  );
};
