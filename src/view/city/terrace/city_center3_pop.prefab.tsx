/*
 * Lays out the pop-up for a finished painting: easel, name, reward, a scrolling log of guides and
 * the button to collect. The bound fields are filled by `initData` of the script. Closing the
 * window and pressing the button run the same handler, so both ask for the reward.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Plate } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { city_center3_pop } from './city_center3_pop';
import { Easel } from './easel';

/**
 * The well is 530 wide and the scroll leaves 15 free on either side, which gives 500 for the text.
 * A wider log would run out of the scroll.
 */
const LOG = { width: 500, line: 40 };

export default prefab(city_center3_pop, ui => (
  <Popup view={ui} title="画作完成" height={906} close={ui.didClickReward}>
    <node frame="panel-lacquer" width={530} height={344} top={52} centerX={0}>
      <mask left={10} right={10} top={10} bottom={10}>
        <node opacity={70}>
          <Burst y={14} />
        </node>
      </mask>
      <Easel bind={ui.stand} y={-116} scale={1.22} />
    </node>
    <Plate label={ui.txtName} font="body" width={290} height={76} top={382} centerX={0} />
    <ItemRow bind={ui.ndReward} size={100} named spacingX={30} top={464} centerX={0} />
    <node frame="panel-well" width={530} height={130} top={622} centerX={0}>
      <scroll left={15} right={15} top={12} bottom={12}>
        <rich
          bind={ui.txtLog}
          {...look.body}
          fontSize={24}
          lineHeight={LOG.line}
          align="center"
          maxWidth={LOG.width}
          anchor={[0.5, 1]}
        />
      </scroll>
    </node>
    <TextButton text="领取" width={258} height={82} bottom={44} centerX={0} click={ui.didClickReward} />
  </Popup>
));
