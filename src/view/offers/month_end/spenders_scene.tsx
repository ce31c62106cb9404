import { type Holder, type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { full, inFrame } from '../../../kit/full';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { monthend_rankpeo_unit } from './monthend_rankpeo_unit';

/** From the middle of the scene; the feet stand on the upper edge. */
const STEPS = [
  { x: 0, width: 210, height: 132, size: 0.39 },
  { x: -222, width: 188, height: 118, size: 0.37 },
  { x: 222, width: 188, height: 106, size: 0.37 },
];
/** The steps stand so far above the lower edge, and have so much rim above and below. */
const GROUND = 2;
const RIM = 6;
const SCENE = { width: 696, height: 420 };

interface SpendersSceneProps extends Omit<NodeProps, 'width'>, Holder {
  places: { readonly [place: number]: Slot<monthend_rankpeo_unit> };
}

/** The three who have spent most. A lower scene shows the lower part of its picture. */
export const SpendersScene = ({ places, children, ...rest }: SpendersSceneProps) => (
  <node {...SCENE} {...rest}>
    <node {...inFrame} clips>
      <sprite frame="scene/spend" sizeMode="custom" {...SCENE} centerX={0} bottom={-4} />
      {STEPS.map(({ x, width, height, size }, place) => {
        const [figure, name, value] = [ref(), ref<Label>(), ref<Label>()];
        const sprite = ref<Sprite>();
        return (
          <node width={width} height={height} centerX={x} bottom={GROUND}>
            {use(monthend_rankpeo_unit, {
              bind: places[place],
              ndFigure: figure,
              spFigure: sprite,
              lbName: name,
              lbValue: value,
            })}
            <node frame={`spend-step-${place + 1}`} {...full} />
            <node node={figure} top={RIM + 4} centerX={0} active={false}>
              <Figure sprite={sprite} size={size} after={place * 0.4} mirrored={place === 2} />
            </node>
            <node frame={`medal-${place + 1}`} width={38} height={45} left={-4} top={-16} />
            <label
              bind={name}
              {...look.scene}
              fontSize={26}
              width={width - 24}
              height={32}
              align="center"
              overflow="shrink"
              top={32}
              centerX={0}
            />
            <label bind={value} {...look.accent} bottom={RIM} centerX={0} />
          </node>
        );
      })}
    </node>
    <node frame="frame-scene" {...full} />
    {children}
  </node>
);
