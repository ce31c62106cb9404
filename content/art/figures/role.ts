import type { FrameSheet } from '../../schema/animation';
import { FIGURE_CLIPS } from '../../schema/figures';
import { frameSheet } from '../frame_sheet';
import { figure, type Hero } from './figure';
import type { Clip } from './poses';

const { idle, shown, attack, walk, hit, death, cheer } = FIGURE_CLIPS;

/** A pose, and how tall the figure stands in each frame that it stays. */
type Shot = readonly [clip: Clip, pose: number, heights?: readonly number[]];

const BREATHING: Shot[] = [
  ['idle', 0, [1, 1.005, 1.01, 1.013, 1.013, 1.01]],
  ['idle', 1, [1.01, 1.005, 1, 1]],
];

/** How a sheet is drawn. */
interface Print {
  /** What each clip shows, nine frames a second. */
  clips: Record<string, readonly Shot[]>;
  /** Against the space of the parts. */
  scale: number;
  /** On the stage a unit brings its own. */
  shadow: boolean;
}

const STAGE: Print = {
  clips: {
    [idle]: BREATHING,
    [walk]: [0, 1, 2, 3].map(pose => ['walk', pose]),
    // tall as it is, it takes the least room here
    [cheer]: [['cheer', 0, [1, 1.01, 1.01]]],
    // the blow lands in the third frame
    [attack]: [
      ['attack', 0],
      ['attack', 1],
      ['attack', 2, [1, 1]],
      ['attack', 1],
      ['idle', 0],
    ],
    [hit]: [['hit', 0, [1, 1, 1]]],
    [death]: [
      ['hit', 0],
      ['die', 0],
      ['die', 1],
    ],
  },
  // bodies that move by even steps are the same pixels again, which pack to almost nothing
  scale: 0.25,
  shadow: false,
};
/** For a figure that stands large on a screen. */
const SCREEN: Print = { clips: { [shown]: BREATHING }, scale: 0.7, shadow: true };

/** Of the parts, on the stage. */
const STANDING_SCALE = 1 / 3;
/** Figures are enlarged twice where they stand. */
const NODE_SCALE = 2;

/** The clips of a figure in one picture, with a description of each. */
export interface RoleSheet {
  svg: string;
  clips: Record<string, FrameSheet>;
}

function roleSheet(hero: Hero, { clips, scale, shadow }: Print): RoleSheet {
  const poses = new Map(Object.values(clips).flatMap(shots => shots.map(shot => [shot[0] + shot[1], shot] as const)));
  const drawings = [...poses.values()].map(
    ([clip, pose]) => `<g transform="scale(${scale})">${figure(hero, clip, pose, { shadow })}</g>`,
  );
  const { svg, file } = frameSheet('', drawings, STANDING_SCALE / NODE_SCALE / scale);
  const frames = new Map([...poses.keys()].map((name, at) => [name, file.SubTexture[at]]));
  const describe = (name: string, shots: readonly Shot[]): FrameSheet => ({
    SubTexture: shots
      .flatMap(([clip, pose, heights = [1]]) => heights.map(height => ({ height, frame: frames.get(clip + pose)! })))
      .map(({ height, frame }, at) => ({ ...frame, name: `${name}|${at}`, scaley: frame.scaley! * height })),
  });
  return {
    svg,
    clips: Object.fromEntries(Object.entries(clips).map(([name, shots]) => [name, describe(name, shots)])),
  };
}

export const stageSheet = (hero: Hero) => roleSheet(hero, STAGE);
export const screenSheet = (hero: Hero) => roleSheet(hero, SCREEN);
