import { type Node, ref, type Slot, type Sprite, use } from '../../engine';
import { battle_land } from './battle_land';
import { cover_screen } from './cover_screen';

/** Width of the widest window that there is. */
const WIDEST = 960;
const HEIGHT = 1280;

/** From back to front: horizon, edge of the meadow, trees, sand, near grass. Upper edge from the top of the screen. */
const LAYERS = [
  { top: -200, height: 700 },
  { top: 270, height: 200 },
  { top: 36, height: 240 },
  { top: 450, height: 620 },
  { top: 1020, height: 260 },
];
/** The trees stand behind the meadow. */
const ORDER = [0, 2, 1, 3, 4];

interface BattlefieldProps {
  /** Holds the layers. */
  node?: Slot<Node>;
  bind: Slot<battle_land>;
}

/** The land of the stage, with more room for two columns of fighters. */
export const Battlefield = ({ node, bind }: BattlefieldProps) => {
  const layers = LAYERS.map(() => ref<Sprite>());
  return (
    <node node={node} width={WIDEST} height={HEIGHT} anchor={[0.5, 0]}>
      {use(cover_screen)}
      {use(battle_land, { bind, spLayers: layers })}
      {ORDER.map(layer => {
        const { top, height } = LAYERS[layer];
        const place = { anchor: [0.5, 1], y: HEIGHT - top, width: WIDEST, height } as const;
        return <sprite bind={layers[layer]} type="tiled" sizeMode="custom" {...place} />;
      })}
    </node>
  );
};
