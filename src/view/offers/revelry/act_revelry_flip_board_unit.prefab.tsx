/*
 * Lays a back and a face into one button. The face starts inactive, so a new card lies face down
 * until act_revelry_flip_board_unit swaps the two, and clicks on either side go to didClick.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { act_revelry_flip_board_unit } from './act_revelry_flip_board_unit';

export default prefab(act_revelry_flip_board_unit, ui => (
  <button width={122} height={152} click={ui.didClick}>
    <node node={ui.ndBack} frame="flip-back" />
    <node node={ui.ndFace} frame="flip-face" active={false}>
      <sprite bind={ui.spHead} sizeMode="custom" width={92} height={98} y={17} />
      <label
        bind={ui.lbName}
        y={-48}
        width={102}
        height={30}
        align="center"
        overflow="shrink"
        {...look.scene}
        fontSize={22}
      />
    </node>
  </button>
));
