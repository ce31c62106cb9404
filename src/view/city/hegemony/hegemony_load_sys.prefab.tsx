/*
 * Lays out the announcement of a match: the opponent's hero in the upper part, the player's in the
 * lower, waves between them and a countdown ring in the middle. Each hero has a node of its own,
 * which the component slides in from the side. The sprite inside keeps its offset meanwhile, so
 * both nodes can come to rest at 0.
 */
import { Block, type Members, prefab, use } from '../../../engine';
import { RingedNumber } from '../../../kit/effects/ring';
import { full } from '../../../kit/full';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { WIDTH } from '../../../kit/window';
import { hegemony_load_sys } from './hegemony_load_sys';

/** Of the picture's upper edge, from its lower one. */
const HEIGHT = 1280;
/**
 * Shared by both plates; a long name shrinks to fit its plate.
 */
const name = { left: 40, right: 40, centerY: 3, height: 48, align: 'center', overflow: 'shrink' } as const;

/**
 * Handed to the landscape as its front and not put in the sliding nodes, so the names stand still
 * while the heroes move.
 */
const Names = ({ ui }: { ui: Members<hegemony_load_sys> }) => (
  <>
    <node frame="title" width={330} height={70} x={-167} y={HEIGHT - 62}>
      <label bind={ui.txtRightName} {...name} {...look.windowTitle} fontSize={32} />
    </node>
    <node frame="plate" width={326} height={66} x={168} y={94}>
      <label bind={ui.txtLeftName} {...name} {...look.plate} fontSize={32} />
    </node>
  </>
);

/**
 * The three waves stand WIDTH apart, so the picture goes on beyond both sides; the outer two are
 * mirrored to let neighbouring edges match. The opponent is mirrored as well.
 */
export default prefab(hegemony_load_sys, ui => (
  <node {...full}>
    {use(Block)}
    <node width={WIDTH} top={0} bottom={0} centerX={0}>
      <Landscape picture="scene/clash" front={<Names ui={ui} />}>
        <node node={ui.ndRight}>
          <sprite bind={ui.rightSp} anchor={[0.5, 0]} x={150} y={HEIGHT - 780} scale={[-1, 1]} />
        </node>
        {[-1, 0, 1].map(side => (
          <node
            frame="scene/clash-wave"
            anchor={[0.5, 1]}
            x={side * WIDTH}
            y={HEIGHT - 420}
            scale={[side ? -1 : 1, 1]}
          />
        ))}
        <node node={ui.ndLeft}>
          <sprite bind={ui.leftSp} anchor={[0.5, 0]} x={-130} y={-20} />
        </node>
        <node node={ui.ndRing} frame="clash-ring" y={HEIGHT / 2}>
          <RingedNumber bind={ui.time} ring="clash-arc" />
        </node>
      </Landscape>
    </node>
  </node>
));
