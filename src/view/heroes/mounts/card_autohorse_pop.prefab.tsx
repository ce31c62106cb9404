import { prefab, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Popup } from '../../../kit/popup';
import { breathing } from '../../../kit/scenery/breathing';
import { look } from '../../../kit/text';
import { NamedCost } from '../../../kit/things/costs';
import { Attributes } from '../../../kit/values/attributes';
import { card_autohorse_pop } from './card_autohorse_pop';
import { Places } from './steed';

const WIDTH = 540;
const BAR = { width: WIDTH, height: 46 };

export default prefab(card_autohorse_pop, ui => (
  <Popup view={ui} title="坐骑驯养" titleLabel={ui.lbTitle} height={798} frame={ui.ndWindow}>
    <node width={WIDTH} height={270} top={58} centerX={0}>
      <Places nodes={[ui.ndPlaces[0], ui.ndPlaces[1]]} cut="-small" />
      <node node={ui.ndGlow} frame="glow" width={270} height={270} />
      <node node={ui.ndManger} frame="manger" width={172} right={26} bottom={8} />
      <sprite bind={ui.spPiece} sizeMode="custom" width={256} height={256}>
        {use(breathing)}
      </sprite>
      <sprite frame="frame-scene" {...full} />
      <node frame="plate" left={12} top={12} width={172} height={46}>
        <label bind={ui.lbName} {...look.scene} fontSize={26} y={2} />
      </node>
    </node>
    <ProgressBar bind={ui.bar} {...BAR} top={343} centerX={0}>
      <label {...look.scene} fontSize={22} left={26} centerY={1} string="培养等级" />
      <node node={ui.ndFlash} frame="bar-gold" left={4} right={4} height={38} opacity={0} />
    </ProgressBar>
    <Attributes bind={ui.gains} role="plate" width={WIDTH} top={408} centerX={0} />
    <node node={ui.ndNext} {...full}>
      <label bind={ui.lbSteps} {...look.note} top={528} centerX={0} />
      <NamedCost bind={ui.cost} width={358} top={567} centerX={0} />
      <TextButton
        node={ui.ndStart}
        role="main"
        text="自动驯养"
        label={ui.lbStart}
        width={306}
        height={92}
        bottom={46}
        click={ui.didClickStart}
      />
      <TextButton
        node={ui.ndStop}
        role="silk"
        text="停止"
        width={278}
        height={92}
        bottom={46}
        active={false}
        click={ui.didClickStop}
      />
    </node>
  </Popup>
));
