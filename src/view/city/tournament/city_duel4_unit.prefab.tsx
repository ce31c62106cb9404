import { type Label, prefab, type Slot, type Sprite } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { city_duel4_unit } from './city_duel4_unit';

interface SideProps {
  head: Slot<Sprite>;
  name: Slot<Label>;
  mark: Slot<Sprite>;
  /** Which end of the row it has. */
  end: 'left' | 'right';
}

const Side = ({ head, name, mark, end }: SideProps) => (
  <>
    <node frame="cell-5" width={92} height={92} {...{ [end]: 18 }} top={16}>
      <sprite bind={head} sizeMode="custom" width={72} height={72} />
    </node>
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
    <Side end="left" head={ui.spLeft} name={ui.txtLeft} mark={ui.vexaLeft} />
    <Side end="right" head={ui.spRight} name={ui.txtRight} mark={ui.vexaRight} />
    <TextButton text="回放" role="silk" width={136} height={72} y={-32} click={ui.didClickButton} />
  </node>
));
