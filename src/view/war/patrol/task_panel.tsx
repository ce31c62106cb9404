import { BUTTON } from '../../../../content/names';
import { type Label, type NodeProps, ref, use } from '../../../engine';
import { Press } from '../../../kit/button';
import { look } from '../../../kit/text';
import type { fight_litpeomove_unit } from '../maps/fight_litpeomove_unit';
import { SmallFigure } from '../maps/small_figure';
import { patrol_task } from './patrol_task';

const ROAD = { width: 432, height: 126 };

/** How the lead hero gets on with his task. A tap leads to all tasks. */
export const TaskPanel = (props: NodeProps) => {
  const [marker, walker] = [ref(), ref()];
  const [title, time, state] = [ref<Label>(), ref<Label>(), ref<Label>()];
  const figure = ref<fight_litpeomove_unit>();
  return (
    <Press frame="panel-lacquer" width={464} height={206} btnId={BUTTON.posts} {...props}>
      {use(patrol_task, {
        ndPatrolling: marker,
        ndWalker: walker,
        txtTitle: title,
        txtTime: time,
        txtState: state,
        figure,
      })}
      <layout type="horizontal" align="center" spacingX={14} left={30} top={14}>
        <node node={marker} frame="city-plate" width={84} height={36}>
          <label {...look.scene} y={1} string="巡逻" />
        </node>
        <label bind={title} {...look.plate} fontSize={28} />
      </layout>
      <label bind={time} {...look.accent} fontSize={26} right={22} top={14} />
      <node {...ROAD} bottom={14} centerX={0} clips>
        <node frame="patrol-road" {...ROAD} />
        <node node={walker} y={-52}>
          <SmallFigure bind={figure} scale={0.68} />
        </node>
        <label bind={state} {...look.scene} x={40} />
      </node>
      <node frame="frame-scene" width={ROAD.width + 12} height={ROAD.height + 12} bottom={8} centerX={0} />
    </Press>
  );
};
