import { type Label, type NodeProps, ref, type Slot, type Source, type Sprite, use } from '../../engine';
import { TextButton } from '../button';
import { look } from '../text';
import { duel_row } from './duel_row';

interface DuelRowProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<duel_row>;
  /** Shows the battle again. */
  click: Source<() => void>;
}

const SIDES = ['left', 'right'] as const;
const HEAD = 18;
const TEXT = { width: 150, height: 32, overflow: 'shrink' } as const;

/** A battle between two players, to be seen again. The script tells of it with `setDuel`. */
export const DuelRow = ({ bind, click, ...rest }: DuelRowProps) => {
  const heads = SIDES.map(() => ref<Sprite>());
  const [names, notes] = [SIDES.map(() => ref<Label>()), SIDES.map(() => ref<Label>())];
  const marks = SIDES.map(() => ref<Sprite>());
  return (
    <node frame="duel-row" width={548} height={152} {...rest}>
      {use(duel_row, { bind, spHeads: heads, lbNames: names, lbNotes: notes, spMarks: marks })}
      {SIDES.map((side, i) => (
        <>
          <node frame="cell-5" width={92} height={92} {...{ [side]: HEAD }} top={16}>
            <sprite bind={heads[i]} sizeMode="custom" width={72} height={72} />
          </node>
          <label bind={names[i]} {...{ [side]: 120 }} top={14} {...TEXT} align={side} {...look.scene} />
          <label bind={notes[i]} {...{ [side]: 120 }} top={46} {...TEXT} align={side} {...look.accent} fontSize={22} />
          <sprite
            bind={marks[i]}
            frame="mark-won"
            sizeMode="custom"
            width={56}
            height={56}
            {...{ [side]: 120 }}
            top={82}
          />
        </>
      ))}
      <TextButton text="回放" role="silk" width={136} height={72} centerX={0} bottom={10} click={click} />
    </node>
  );
};
