/*
 * Draws the camps in two forms: a leaf of the folding screen, and the land with its flag at the
 * head of a page. Each creates its refs, hands them to its script through `use` and hangs them on
 * nodes, so that the script can change them afterwards. Taps on a leaf are not wired here:
 * `camp_leaf` listens on the nodes it is given.
 */
import {
  type Children,
  type Holder,
  type Label,
  type NodeProps,
  ref,
  type Slot,
  type Sprite,
  use,
} from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { HEAD } from '../recruit/hall';
import type { hero_stand } from '../recruit/hero_stand';
import { StandingHero } from '../recruit/hero_stands';
import { camp_banner } from './camp_banner';
import { camp_leaf } from './camp_leaf';
import { CAMPS } from './camps';

/**
 * The button part alone. The whole piece is 656 high: the tokens start 16 below the leaf at 530,
 * and the list button, 72 high and 8 from the bottom, begins at 576, 6 below them.
 */
const LEAF = { width: 163, height: 514 };
/**
 * Covered by the frame. What lies inside is clipped to 143 by 494.
 */
const RIM = 10;
/**
 * Above the clipped area's lower edge, so the hero stands 36 above that of the leaf.
 */
const FEET = 26;
const HERO = 1.55;

interface CampLeafProps extends NodeProps {
  bind: Slot<camp_leaf>;
  /** Its place among the camps. */
  camp: number;
}

/** A camp with its hero; below stand its tokens and the way to all that it brings. */
export const CampLeaf = ({ bind, camp, ...rest }: CampLeafProps) => {
  const [leaf, light, frame, mask, rates] = [ref(), ref(), ref(), ref(), ref()];
  const [hero, count] = [ref<hero_stand>(), ref<Label>()];
  // Counts from 0, while pictures and flags count from 1: place 0 shows `scene/camp-1` and
  // `camp-flag-1`. `setCamp` of the banner takes the number from 1.
  const { name, icon } = CAMPS[camp];
  const inner = { left: RIM, right: RIM, top: RIM, bottom: RIM };
  // Starts out as `setChosen(false)` would leave it: light and bright frame off, mask on. The
  // light is larger than the leaf and therefore lies outside the clipped node, which would cut it
  // off. The mask comes last within that node, so it darkens land, hero and flag, but not the
  // frame.
  return (
    <node width={LEAF.width} height={656} {...rest}>
      {use(camp_leaf, {
        bind,
        ndLeaf: leaf,
        ndLight: light,
        ndFrameOn: frame,
        ndMask: mask,
        hero,
        txtCount: count,
        ndRates: rates,
      })}
      <node width={LEAF.width} height={LEAF.height} top={0} left={0}>
        <button node={leaf} {...LEAF} zoom={1}>
          <node node={light} frame="glow" width={330} height={700} active={false} />
          <node {...inner} clips>
            <node frame={`scene/camp-${camp + 1}`} {...full} />
            <StandingHero bind={hero} bottom={FEET} size={HERO} />
            <node frame={`camp-flag-${camp + 1}`} top={-6} centerX={0}>
              <label y={8} {...look.windowTitle} outline={undefined} string={name} />
            </node>
            <fill node={mask} {...full} color="#192041" opacity={76} />
          </node>
          <sprite frame="panel-screen" {...full} />
          <sprite node={frame} frame="panel-screen-on" {...full} active={false} />
        </button>
      </node>
      <node frame="pill" width={118} height={40} centerX={4} top={530}>
        <node frame={`itemicon/${icon}`} left={-8} centerY={0} width={46} height={46} />
        <label bind={count} x={14} {...look.scene} />
      </node>
      <TextButton node={rates} role="silk" text="名录" width={146} height={72} centerX={0} bottom={8} />
    </node>
  );
};

/**
 * Children go into the scene itself, behind what is passed as `front`.
 */
interface CampBannerProps extends Holder {
  bind: Slot<camp_banner>;
  /** With room for somebody who stands in it. */
  large?: boolean;
  /** Stands before the land. */
  front?: Children;
}

/** Of a large land. */
export const LAND = 672;
/** What the lands go on with above that. */
const ABOVE = 240;

/** The land of a camp at the head of a page. The script gives it with `setCamp`. */
export const CampBanner = ({ bind, large, front, children }: CampBannerProps) => {
  const [land, flag, camp] = [ref<Sprite>(), ref<Sprite>(), ref<Label>()];
  // Height and `size` both follow `large` and have to agree, because `setCamp` builds the
  // picture's name from `size`: camp 2 loads `camp-2-large` or `camp-2-wide`. The first camp's
  // flag is there until `setCamp` replaces it; the land and the name have nothing to show before
  // that call.
  return (
    <FramedScene
      sprite={land}
      {...HEAD}
      height={large ? LAND : HEAD.height}
      grows={ABOVE}
      front={
        <>
          {use(camp_banner, { bind, spLand: land, spFlag: flag, txtCamp: camp, size: large ? 'large' : 'wide' })}
          <sprite bind={flag} frame="camp-flag-1" right={26} top={0}>
            <label bind={camp} y={8} {...look.windowTitle} outline={undefined} />
          </sprite>
          {front}
        </>
      }
    >
      {children}
    </FramedScene>
  );
};
