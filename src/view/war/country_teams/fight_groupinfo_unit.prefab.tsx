import { Block, prefab, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Locked } from '../../../kit/gaps';
import { ProgressBar } from '../../../kit/gauge';
import { Few } from '../../../kit/list';
import { look } from '../../../kit/text';
import { fight_groupinfo_unit } from './fight_groupinfo_unit';
import hero from './fight_grouppeo_unit.prefab';

const BUTTON = { width: 140, height: 72 };

export default prefab(fight_groupinfo_unit, ui => (
  <node frame="panel-silk" width={700} height={290}>
    <node frame="pennant" left={24} top={-8} width={72} height={88}>
      <label bind={ui.txtNumber} {...look.plate} y={6} />
    </node>
    <label bind={ui.txtTitle} {...look.heading} fontSize={28} left={102} top={26} />
    <button left={178} top={10} width={70} height={72} click={ui.didClickChangeBtn}>
      <sprite bind={ui.spFormation} sizeMode="custom" width={68} height={70} />
    </button>
    <ProgressBar bind={ui.hp} width={194} height={40} left={254} top={27} />
    <TextButton node={ui.ndCure} text="治疗" role="jade" {...BUTTON} right={14} top={10} click={ui.didClickResume}>
      <layout type="horizontal" align="center" spacingX={4} left={-92} width={84} centerY={0}>
        <node frame="itemicon/army-pay" width={40} height={40} />
        <label bind={ui.txtCost} {...look.value} />
      </layout>
    </TextButton>
    <TextButton node={ui.ndSave} text="保存" {...BUTTON} right={14} top={10} active={false} click={ui.didClickSave} />
    <Few bind={ui.svHeroes} item={hero} left={20} top={96} width={660} spacingX={13} />
    <node node={ui.ndActions} frame="panel-lacquer" width={290} height={90} y={-108} active={false}>
      {use(Block)}
      <TextButton text="下阵" role="silk" width={128} height={68} x={-68} click={ui.didClickTakeDown} />
      <TextButton text="培养" role="jade" width={128} height={68} x={68} click={ui.didClickRaise} />
    </node>
    <node node={ui.ndLocked} {...full}>
      {use(Block)}
      <Locked label={ui.txtLocked} />
    </node>
  </node>
));
