/*
 * Draws a mine entrance with a miner, a heap of ore and a name plate, and leaves their contents to
 * the owner of the slots passed in.
 */
import type { Label, Slot, Sprite } from '../../../engine';
import { Plate } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';

interface MineMouthProps {
  miner: Slot<Sprite>;
  heap: Slot<Sprite>;
  /** Of the miner, or of what has been dug. */
  name: Slot<Label>;
}

/**
 * Shared by the outer node and the scene. The plate overlaps the scene's lower edge by 26, as 210
 * and 60 share a height of 244.
 */
const WIDTH = 528;

/** Somebody before a mine, with his ore. */
export const MineMouth = ({ miner, heap, name }: MineMouthProps) => (
  <node width={WIDTH} height={244}>
    <FramedScene picture="scene/mine-mouth" width={WIDTH} height={210} top={0} centerX={0}>
      <Figure sprite={miner} size={0.38} x={-186} bottom={30} />
      <sprite bind={heap} frame="ore-heap-1" sizeMode="custom" width={110} height={76} x={-92} bottom={20} />
    </FramedScene>
    <Plate label={name} width={250} height={60} bottom={0} centerX={0} />
  </node>
);
