import { type Edit, type NodeProps, ref, type Slot, type Source, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { LowerBar } from '../../../kit/window';
import { writing_bar } from './writing_bar';

const WRITING = 120;

/** Of the list of lines, which stands above the bar. */
export const lines = {
  maxRefreshCount: 20,
  reversed: true,
  width: 644,
  spacing: 18,
  bottom: WRITING + 20,
  centerX: 0,
};

/** The ground of lines and letters. */
export const Ground = (props: NodeProps) => (
  <node frame="panel-lacquer" width={696} bottom={WRITING + 8} centerX={0} {...props}>
    <node frame="wash" left={11} right={11} bottom={11} />
  </node>
);

interface WritingProps {
  bind: Slot<writing_bar>;
  send: Source<() => void>;
}

/** The bar at the lower end of a chat. */
export const Writing = ({ bind, send }: WritingProps) => {
  const text = ref<Edit>();
  return (
    <LowerBar>
      {use(writing_bar, { bind, edText: text, send })}
      <Field bind={text} maxLength={100} left={18} bottom={18} width={500} height={78} />
      <TextButton text="发送" right={14} bottom={13} width={176} click={send} />
    </LowerBar>
  );
};
