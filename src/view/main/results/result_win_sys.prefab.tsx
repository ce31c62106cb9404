import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { Board, ResultScreen } from './result_screen';
import { result_win_sys } from './result_win_sys';

export default prefab(result_win_sys, ui => (
  <ResultScreen
    view={ui}
    word="outcome-win"
    heading={ui.ndWinTitile}
    behind={<node node={ui.ndRotate} frame="glow" width={1000} height={1000} />}
  >
    <Board node={ui.ndReward} headingLabel={ui.txtReward}>
      <ItemRow bind={ui.rewards} size={108} named="dark" type="grid" width={660} />
      <layout node={ui.ndTopMission} type="horizontal" align="center" spacingX={10}>
        <node frame="icon-chest" width={36} height={36} />
        <label bind={ui.txtMissionNum} {...look.scene} />
        <label bind={ui.txtMissionRwd} {...look.scene} />
      </layout>
    </Board>
  </ResultScreen>
));
