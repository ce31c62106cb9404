import type { Node, Slot } from '../../../engine';

interface TabMarksProps {
  marks: Slot<Node>[];
  /** Of the strip. */
  top: number;
}

const TAB = { left: 16, width: 216, step: 224 };
const SIZE = 36;

/** Red points over the tabs of three on which something waits. */
export const TabMarks = ({ marks, top }: TabMarksProps) => (
  <>
    {marks.map((mark, place) => (
      <node
        node={mark}
        frame="badge"
        left={TAB.left + place * TAB.step + TAB.width - 28}
        top={top - 8}
        width={SIZE}
        height={SIZE}
        active={false}
      />
    ))}
  </>
);
