/*
 * Lays out the nodes that fight_move_unit fills and moves. The name and the recovery mark stay
 * outside ndGroup, which goOn flips for a way to the left, so the text is not mirrored.
 */
import { prefab } from '../../../engine';
import { TITLE } from '../../../entities/titles';
import { look } from '../../../kit/text';
import { SmallFigure } from '../maps/small_figure';
import { fight_move_unit, SOLDIERS } from './fight_move_unit';

/**
 * Anchors near the lower edge, so that x and y say where the feet stand.
 */
const FOOT = [0.5, 0.08] as const;

export default prefab(fight_move_unit, ui => (
  <node>
    <node node={ui.ndGroup}>
      <node node={ui.ndDust} frame="war-dust" x={-92} y={6} active={false} />
      <sprite bind={ui.spFlag} anchor={FOOT} x={-46} />
      {SOLDIERS.map(({ x, y }, place) => (
        <sprite bind={ui.soldiers[place]} anchor={FOOT} x={x} y={y} />
      ))}
      <SmallFigure bind={ui.main} x={14} scale={0.8} />
    </node>
    <node node={ui.ndRecover} x={14} y={24} scale={0.6} active={false} />
    <layout node={ui.ndName} type="vertical" align="center" anchor={[0.5, 0]} y={132}>
      <node node={ui.ndTitle} {...TITLE} active={false} />
      <label bind={ui.txtName} {...look.scene} fontSize={22} />
    </layout>
  </node>
));
