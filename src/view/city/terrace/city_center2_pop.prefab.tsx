import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { city_center2_pop } from './city_center2_pop';
import { Easel } from './easel';

export default prefab(city_center2_pop, ui => (
  <Popup view={ui} title="指点画作" height={628}>
    <node frame="panel-well" width={530} height={224} top={52} centerX={0}>
      <Easel bind={ui.stand} x={-171} y={-92} scale={0.94} />
      {[
        { text: '画师', value: ui.txtName },
        { text: '军团', value: ui.txtAid },
        { text: '官职', value: ui.txtLevel },
      ].map(({ text, value }, line) => (
        <>
          <label {...look.note} left={196} top={42 + 52 * line} string={text} />
          <label
            bind={value}
            {...look.value}
            fontSize={26}
            left={274}
            top={40 + 52 * line}
            width={240}
            height={36}
            overflow="shrink"
          />
        </>
      ))}
    </node>
    <Heading text="可得奖励" width={540} top={294} />
    <ItemRow bind={ui.ndReward} size={100} named spacingX={30} top={346} centerX={0} />
    <TextButton text="指点" width={258} height={82} bottom={40} centerX={0} click={ui.didClickButton} />
  </Popup>
));
