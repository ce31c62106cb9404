import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { hero_stand } from './hero_stand';

interface StandingHeroProps extends NodeProps {
  bind: Slot<hero_stand>;
  /** Against his size on the stage. */
  size: number;
  /** Of the name, above the feet; without it he has none. */
  nameY?: number;
}

/** A hero in a landscape, his feet where the node is. The script gives him with `setThing`. */
export const StandingHero = ({ bind, size, nameY, ...rest }: StandingHeroProps) => {
  const [figure, icon, name] = [ref<entity_static_player>(), ref<Sprite>(), ref<Label>()];
  return (
    <node {...rest}>
      {use(hero_stand, { bind, figure, spIcon: icon, lbName: nameY === undefined ? undefined : name })}
      <node scale={size}>
        <node>{use(entity_static_player, { bind: figure })}</node>
      </node>
      <sprite bind={icon} active={false} />
      {nameY !== undefined && <label bind={name} y={nameY} {...look.scene} fontSize={25} />}
    </node>
  );
};

interface AlcoveProps extends Omit<StandingHeroProps, 'nameY'> {
  width: number;
  height: number;
}

const RIM = 5;
const NAME = { height: 36, gap: 2 };
/** Of the feet, and of the room that a picture takes. */
const [FEET, ICON] = [0.15, 0.6];

/** A niche in the light of the quality, with the name below. The script tells who stands in it with `setThing`. */
export const Alcove = ({ bind, size, width, height, ...rest }: AlcoveProps) => {
  const [ground, icon] = [ref<Sprite>(), ref<Sprite>()];
  const [figure, name] = [ref<entity_static_player>(), ref<Label>()];
  return (
    <node width={width} height={height} {...rest}>
      {use(hero_stand, { bind, spGround: ground, figure, spIcon: icon, lbName: name })}
      <node left={RIM} right={RIM} top={RIM} bottom={RIM} clips>
        <sprite bind={ground} sizeMode="custom" {...full} />
        <sprite frame="alcove" sizeMode="custom" {...full} />
        <node y={height * (FEET - 0.5)} scale={size}>
          <node>{use(entity_static_player, { bind: figure })}</node>
        </node>
      </node>
      <sprite bind={icon} sizeMode="custom" width={width * ICON} height={width * ICON} y={8} />
      <sprite frame="frame-scene" {...full} />
      <label
        bind={name}
        centerX={0}
        bottom={-NAME.height - NAME.gap}
        width={width}
        height={NAME.height}
        align="center"
        overflow="shrink"
        {...look.value}
        fontSize={25}
      />
    </node>
  );
};
