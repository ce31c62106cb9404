import { prefab } from '../../../engine';
import { look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { Board, ResultScreen } from './result_screen';
import { result_win_sys } from './result_win_sys';

export default prefab(result_win_sys, ui => (
  <ResultScreen
    view={ui}
    word="outcome-win"
    heading={ui.ndWinTitile}
    body={ui.ndBody}
    behind={<node node={ui.ndRotate} frame="glow" width={1000} height={1000} />}
  >
    <Board node={ui.ndPlaces} heading="名次">
      <node frame="row" width={636} height={126}>
        <label bind={ui.txtPlaces[0]} {...look.note} fontSize={38} bold x={-170} />
        <node frame="arrow-next" />
        <label bind={ui.txtPlaces[1]} {...look.value} fontSize={50} color={SHORT} x={170} />
      </node>
    </Board>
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
