import { type Children, type Members, set } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import type { opening_pop } from './opening_pop';

interface CelebrationProps {
  view: Members<opening_pop>;
  title: string;
  /** The icon; it counts from the middle of the glow. */
  icon: Children;
  iconScale?: number;
  /** Between the glow and the icon. */
  ground?: Children;
  /** From the middle of the glow. */
  titleY?: number;
  nameY?: number;
  /** A line below the name. */
  children?: Children;
}

const GLOW_Y = 126;
const LINE = 62;

/** What has opened, in a slowly turning glow. A tap anywhere goes on. */
export const Celebration = ({
  view,
  title,
  icon,
  iconScale,
  ground,
  titleY = 250,
  nameY = -190,
  children,
}: CelebrationProps) => (
  <node {...full}>
    {set(view.winMask, true)}
    {set(view.switch, true)}
    <node node={view.popupNode}>
      <node node={view.ndGlow} frame="glow" y={GLOW_Y} width={ground ? 980 : 640} height={ground ? 980 : 640} />
      <node y={GLOW_Y}>{ground}</node>
      <node frame="title" y={GLOW_Y + titleY} width={400}>
        <label y={4} {...look.windowTitle} string={title} />
      </node>
      <node node={view.ndFly} y={GLOW_Y} scale={iconScale}>
        {icon}
      </node>
      <label bind={view.txtName} y={GLOW_Y + nameY} {...look.windowTitle} fontSize={56} />
      <node y={GLOW_Y + nameY - LINE}>{children}</node>
      <label bind={view.txtUnderCloseTips} y={GLOW_Y + nameY - 150} {...look.onDark} />
    </node>
  </node>
);
