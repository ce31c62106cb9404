import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import common_head_unit from '../../common/units/common_head_unit.prefab';
import { common_changehead_pop } from './common_changehead_pop';

export default prefab(common_changehead_pop, ui => (
  <Popup view={ui} title="头像更换" height={914}>
    <node frame="panel-well" width={552} height={722} top={52} centerX={0}>
      <List
        bind={ui.svHeads}
        item={common_head_unit}
        columns={4}
        spacing={[16, 16]}
        padding={16}
        width={532}
        height={714}
      />
    </node>
    <TextButton node={ui.ndChange} text="更 换" width={260} bottom={34} centerX={0} click={ui.didClickcChange} />
  </Popup>
));
