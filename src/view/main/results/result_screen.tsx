import { type Children, type Label, type Members, type Node, type Slot, set } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import type { battle_result } from './battle_result';

const WIDTH = 690;
/** From the middle of the screen. */
const HEADING_Y = 205;
const BELOW = 6;

interface ResultScreenProps {
  view: Members<battle_result>;
  /** Frame of the large word. */
  word: string;
  heading?: Slot<Node>;
  /** All of it, which can move. */
  body?: Slot<Node>;
  /** Behind the word. */
  behind?: Children;
  /** Below it, one under the other. */
  children: Children;
}

/** How a battle has ended, in one large word over the dimmed battlefield. A tap anywhere goes on. */
export const ResultScreen = ({ view, word, heading, body, behind, children }: ResultScreenProps) => (
  <node {...full}>
    {set(view.winFull, true)}
    {set(view.winMask, true)}
    {set(view.switch, true)}
    <node node={body}>
      <node y={HEADING_Y}>{behind}</node>
      <node node={heading} frame={word} y={HEADING_Y} />
      <layout type="vertical" align="center" spacingY={16} anchor={[0.5, 1]} y={BELOW}>
        {children}
        <label bind={view.txtCloseTime} {...look.scene} />
      </layout>
    </node>
  </node>
);

interface BoardProps {
  node?: Slot<Node>;
  heading?: string;
  headingLabel?: Slot<Label>;
  children: Children;
}

/** Holds one thing under the other, and is as high as they are. */
export const Board = ({ node, heading = '', headingLabel, children }: BoardProps) => (
  <layout
    node={node}
    frame="panel-lacquer"
    type="grid"
    align="center"
    width={WIDTH}
    spacingY={16}
    padTop={24}
    padBottom={36}
  >
    <node width={WIDTH} height={40}>
      <label bind={headingLabel} {...look.accent} font="title" fontSize={32} string={heading} />
    </node>
    {children}
  </layout>
);
