import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { adviser_detail_pop } from './adviser_detail_pop';

export default prefab(adviser_detail_pop, ui => (
  <Popup view={ui} title="战法">
    <node frame="showcase" width={540} height={168}>
      <sprite bind={ui.spCell} frame="cell-1" sizeMode="custom" width={124} height={124} left={24} top={20}>
        <label bind={ui.lbKind} {...look.plate} fontSize={58} y={3} />
      </sprite>
      <label bind={ui.lbName} {...look.scene} fontSize={32} left={174} top={26} />
      <label
        bind={ui.lbText}
        {...look.scene}
        bold={false}
        left={174}
        top={78}
        width={344}
        height={74}
        lineHeight={34}
        overflow="shrink"
      />
    </node>
  </Popup>
));
