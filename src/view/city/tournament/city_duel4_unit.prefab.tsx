import { type Label, prefab, type Slot, type Sprite } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { city_duel4_unit } from './city_duel4_unit';

interface SideProps {
  cell: Slot<item_cell>;
  name: Slot<Label>;
  mark: Slot<Sprite>;
  /** Which end of the row it has. */
  end: 'left' | 'right';
}

const Side = ({ cell, name, mark, end }: SideProps) => (
  <>
    <ItemCell bind={cell} size={92} {...{ [end]: 18 }} top={16} />
    <label
      bind={name}
      {...look.scene}
      {...{ [end]: 120 }}
      top={20}
      width={150}
      height={34}
      align={end}
      overflow="shrink"
    />
    <sprite bind={mark} frame="mark-won" sizeMode="custom" width={56} height={56} {...{ [end]: 120 }} top={80} />
  </>
);

export default prefab(city_duel4_unit, ui => (
  <node frame="duel-row" width={548} height={152}>
    <Side end="left" cell={ui.spLeft} name={ui.txtLeft} mark={ui.vexaLeft} />
    <Side end="right" cell={ui.spRight} name={ui.txtRight} mark={ui.vexaRight} />
    <TextButton text="回放" role="silk" width={136} height={72} y={-32} click={ui.didClickButton} />
  </node>
));
