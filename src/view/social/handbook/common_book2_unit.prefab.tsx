import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { common_book2_unit } from './common_book2_unit';

const WINDOW = { left: 9, top: 8, width: 108, height: 136 };

export default prefab(common_book2_unit, ui => (
  <button width={126} height={188} click={ui.didClick}>
    <node {...WINDOW} clips>
      <sprite bind={ui.spGround} sizeMode="custom" {...full} />
      <sprite bind={ui.spFigure} anchor={[0.5, 0]} y={-WINDOW.height / 2} />
    </node>
    <sprite bind={ui.spFrame} frame="book-1" />
    <node node={ui.ndUnmet} frame="caption" width={92} height={32} y={-24}>
      <label y={1} {...look.scene} fontSize={22} string="未获得" />
    </node>
    <label bind={ui.lbName} y={-66} width={106} height={32} align="center" overflow="shrink" {...look.scene} />
    <sprite bind={ui.spCamp} frame="camp-qun" right={-4} top={-6}>
      <label bind={ui.lbCamp} y={0} {...look.scene} font="title" fontSize={24} />
    </sprite>
  </button>
));
