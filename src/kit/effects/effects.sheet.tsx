/*
 * Lays out the effects side by side with sample data. onLoad hands over the words and the ends of
 * both joints, once, as nothing here moves them later; update then drives the number, while
 * breathing, ripples and words advance by their own update. The two chests of group 2 are half a
 * round apart, so one is widest when the other is at rest.
 */
import { Component, type Node, prefab, use } from '../../engine';
import { full } from '../full';
import { Panel } from '../panel';
import type { Barrage } from './barrage';
import type { Circle } from './circle';
import { Comments } from './comments';
import { Joint, Nodes, Points } from './joint';
import { man_breathe } from './man_breathe';
import { Negative_Black_White } from './negative';
import { RingedNumber } from './ring';
import { Ripple, waiting } from './waiting';

const SECONDS = 9;

export class effects_sheet extends Component {
  number!: Circle;
  words!: Barrage<string>;
  rope!: Joint;
  arrow!: Joint;
  ends!: Node[];
  private left = SECONDS;

  override onLoad(): void {
    this.words.showBarrageList(['好酒！', '今日不醉不归', '愿与诸君共饮此杯', '且听一曲，再满一杯']);
    const [from, to] = this.ends;
    // Nodes are turned into the space of the rope's parent; the marks at (40, -60) and (270, 30)
    // make it about 247 long.
    this.rope.nodes = new Nodes(from, to);
    // This joint is upright: 200 across and 100 up make it about 224 long, turned about 63 degrees
    // clockwise.
    this.arrow.points = new Points({ x: -280, y: -60 }, { x: -80, y: 40 });
  }

  override update(dt: number): void {
    // Starts over at 9 instead of reaching 0, so the ring is never drawn empty; at 8.25 it shows 9
    // with a quarter of its arc.
    this.left = this.left > dt ? this.left - dt : SECONDS;
    this.number.number = this.left;
  }
}

export const title = '动静';

export default prefab(effects_sheet, ui => (
  <node {...full}>
    <Panel heading="等候领取" height={250} top={10}>
      <Ripple size={170} x={-230} y={-16} />
      <node frame="chest-ready" x={-230} y={-16} width={88} height={82} />
      <node frame="chest-ready" x={-60} y={-16} width={88} height={82}>
        {waiting()}
      </node>
      {[0, 0.5].map((timeOffset, i) => (
        <node frame="chest-ready" x={100 + i * 150} y={-16} width={88} height={82}>
          {use(man_breathe, { group: 2, speed: 0.5, timeOffset, maxScale: 1.3 })}
        </node>
      ))}
    </Panel>
    <node frame="panel-lacquer" width={696} height={220} top={276} centerX={0}>
      <node frame="clash-ring" x={-220} scale={0.5}>
        <RingedNumber bind={ui.number} ring="clash-arc" />
      </node>
      <Comments bind={ui.words} width={400} height={180} x={-80} y={90} />
    </node>
    <Panel heading="相连" height={230} top={512}>
      <node frame="guide-drag">{use(Joint, { bind: ui.arrow })}</node>
      <node frame="bar-gold">{use(Joint, { bind: ui.rope, scaleMode: 1 })}</node>
      <node node={ui.ends[0]} frame="mark-on" x={40} y={-60} />
      <node node={ui.ends[1]} frame="mark-on" x={270} y={30} />
    </Panel>
    <Panel heading="拓片" height={250} top={758}>
      <node frame="painting-crane" x={-120} y={-16} />
      <node frame="painting-crane" x={120} y={-16}>
        {use(Negative_Black_White)}
      </node>
    </Panel>
  </node>
));
