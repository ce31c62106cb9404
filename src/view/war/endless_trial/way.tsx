/*
 * Lays out a sideways scrolling road of boxes and hands its nodes to sky_way, which gets the
 * scroll, the track, the fill, one box and the walker with figure and name. The box carries a
 * way_box of its own, bound to the chest, glow and floor label inside it, and starts inactive. The
 * empty rail lies outside the scroll and stays put, while fill, box and walker are children of the
 * track and move with it.
 */
import { type Label, ref, type Scroll, type Sprite, use } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import type { fight_litpeomove_unit } from '../maps/fight_litpeomove_unit';
import { SmallFigure } from '../maps/small_figure';
import { sky_way, way_box } from './sky_way';

/** Upper edge of the rail, and of what fills it. */
const RAIL = { top: 175, height: 34 };
/**
 * Leaves 8 of the rail free above and below: 183 - 175 at the top, 209 - 201 at the bottom.
 */
const FILL = { top: 183, height: 18 };

/** Boxes on a rail as wide as the window, which fills with all floors that were passed; the player walks as far. */
export const SkyWay = () => {
  // The refs are made first because sky_way and way_box receive them before the nodes that they
  // stand for are laid out.
  const [scroll, figure] = [ref<Scroll>(), ref<fight_litpeomove_unit>()];
  const [track, fill, box, walker, glow] = [ref(), ref(), ref(), ref(), ref()];
  const [name, floor, chest] = [ref<Label>(), ref<Label>(), ref<Sprite>()];
  return (
    <node {...full}>
      {use(sky_way, { scroll, ndTrack: track, ndFill: fill, ndBox: box, ndWalker: walker, figure, lbName: name })}
      <sprite frame="endless-rail" type="tiled" left={0} right={0} {...RAIL} />
      <scroll bind={scroll} vertical={false} horizontal {...full}>
        <node node={track} anchor={[0, 1]} y={125} height={250}>
          <sprite node={fill} frame="endless-rail-on" type="tiled" left={0} {...FILL} />
          <node left={0} top={0} width={0} height={250}>
            <button node={box} width={130} height={250} active={false}>
              {use(way_box, { spChest: chest, ndGlow: glow, lbFloor: floor })}
              <node node={glow} frame="glow" y={-15} width={210} height={210} />
              <sprite bind={chest} sizeMode="custom" width={82} height={76} bottom={74} />
              <label bind={floor} {...look.scene} bottom={10} />
            </button>
          </node>
          <node node={walker} top={RAIL.top + 4}>
            <SmallFigure bind={figure} scale={0.72} />
            <label bind={name} y={142} {...look.accent} />
          </node>
        </node>
      </scroll>
    </node>
  );
};
