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
  /** Below the name. */
  children?: Children;
}

const GLOW_Y = 126;

/** What has opened, in a slowly turning glow. A tap anywhere goes on. */
export const Celebration = ({ view, title, icon, iconScale, children }: CelebrationProps) => (
  <node {...full}>
    {set(view.winMask, true)}
    {set(view.switch, true)}
    <node node={view.popupNode}>
      <node node={view.ndGlow} frame="glow" y={GLOW_Y} width={640} height={640} />
      <node frame="title" y={GLOW_Y + 250} width={400}>
        <label y={4} {...look.windowTitle} string={title} />
      </node>
      <node node={view.ndFly} y={GLOW_Y} scale={iconScale}>
        {icon}
      </node>
      <label bind={view.txtName} y={-60} {...look.windowTitle} fontSize={52} />
      {children}
      <label bind={view.txtUnderCloseTips} y={-260} {...look.onDark} />
    </node>
  </node>
);
