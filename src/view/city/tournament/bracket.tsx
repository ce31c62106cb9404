import { BRACKET } from '../../../../content/rules/bracket';
import type { Children, Members, NodeProps } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import type { city_duel7_unit } from './city_duel7_unit';

/** From the upper left corner of what the bracket stands in. */
export interface Measures {
  width: number;
  height: number;
  /** Middle of the uppermost plates, and from each to the next. */
  top: number;
  pitch: number;
  plate: { width: number; height: number };
  /** Beside the plates. */
  margin: number;
  /** Where ways bend, from the plates to the middle. */
  columns: readonly number[];
  /** Where those of the last two meet. */
  final: number;
}

interface Stretch {
  /** How many are left, and the place among them. */
  name: string;
  from: Point;
  to: Point;
}

interface Point {
  x: number;
  y: number;
}

const NAME = { left: 8, right: 8, height: 36, centerY: 1, align: 'center', overflow: 'shrink' } as const;
/** From the middle of a way's line to the edge of its picture. */
const RIM = 11;

function waysOf({ width, top, pitch, columns, final }: Measures): Stretch[] {
  const ways: Stretch[] = [];
  for (let left = BRACKET.length, column = 0; left > 1; left /= 2, column++) {
    const share = BRACKET.length / left;
    const heightOf = (place: number, plates: number) => top + pitch * (place * plates + (plates - 1) / 2);
    for (let place = 0; place < left; place++) {
      const isRight = place >= left / 2;
      const row = place % (left / 2);
      const across = (x: number) => (isRight ? width - x : x);
      const from = { x: across(columns[column]), y: heightOf(row, share) };
      const y = left === 2 ? final : heightOf(Math.floor(row / 2), 2 * share);
      ways.push({ name: `${left}_${place + 1}`, from, to: { x: across(columns[column + 1]), y } });
    }
  }
  return ways;
}

interface WayProps extends Pick<NodeProps, 'name' | 'active'> {
  frame: string;
  from: Point;
  to: Point;
}

/** Bends once: to the side, then up or down. */
const Way = ({ frame, from, to, ...rest }: WayProps) => (
  <node x={from.x} y={-from.y} scale={[Math.sign(to.x - from.x), Math.sign(to.y - from.y)]} {...rest}>
    <node
      frame={frame}
      anchor={[0, 1]}
      y={RIM}
      width={Math.abs(to.x - from.x) + RIM}
      height={Math.abs(to.y - from.y) + RIM}
    />
  </node>
);

interface BracketProps {
  ui: Members<city_duel7_unit>;
  measures: Measures;
  /** Between the ways and the buttons on them. */
  children?: Children;
}

/** The plates of a group, and the ways from each match to the next. */
export const Bracket = ({ ui, measures, children }: BracketProps) => {
  const { width, height, top, pitch, plate, margin } = measures;
  const ways = waysOf(measures);
  const half = BRACKET.length / 2;
  return (
    <node width={width} height={height} anchor={[0, 1]} left={0} top={0}>
      {ways.map(({ from, to }) => (
        <Way frame="tourney-way" from={from} to={to} />
      ))}
      <node node={ui.ndLight}>
        {ways.map(({ name, from, to }) => (
          <Way name={`ndLight${name}`} frame="tourney-way-on" from={from} to={to} active={false} />
        ))}
      </node>
      {children}
      {BRACKET.map((_, place) => (
        <button
          node={ui.ndName[place]}
          frame="row-dark"
          {...plate}
          x={place < half ? margin + plate.width / 2 : width - margin - plate.width / 2}
          y={-top - pitch * (place % half)}
        >
          <label bind={ui.txtName[place]} {...NAME} {...look.scene} />
          <node node={ui.ndChosen[place]} frame="row-on" {...full} active={false}>
            <label bind={ui.txtChosen[place]} {...NAME} {...look.value} />
          </node>
        </button>
      ))}
    </node>
  );
};

/** Where the winners of each pair meet: the name of the match, and where it stands. */
export const meetings = (measures: Measures) =>
  waysOf(measures)
    .filter((_, place) => place % 2 === 0)
    .map(({ name, to }) => {
      const [left, place] = name.split('_').map(Number);
      return { name: `${left / 2}_${(place + 1) / 2}`, x: to.x, y: -to.y };
    });
