import { frameByName, type NodeProps, type SpriteFrame, use } from '../../engine';
import { swort_fight } from './swort_fight';

const frame = (name: string) => frameByName(name) as SpriteFrame;

/** A fight is on: two swords clash, some 130 wide and high. */
export const CrossedSwords = (props: NodeProps) => (
  <node {...props}>
    {use(swort_fight, { leftSword: frame('sword'), rightSword: frame('sword'), light: frame('spark') })}
  </node>
);
