import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import { card_refine_sys } from './card_refine_sys';

const WIDTH = 540;
const COLUMN = { width: 230, height: 156 };
const LINES = { columns: 1, width: 200, top: 56, centerX: 0 };

export default prefab(card_refine_sys, ui => (
  <Popup view={ui} title="精炼共鸣">
    <layout type="grid" width={WIDTH + 1} spacingX={12} spacingY={8}>
      {[0, 1, 2, 3].map(place => (
        <node frame="row" width={264} height={64}>
          <label bind={ui.lbNames[place]} left={14} centerY={0} {...look.value} />
          <label bind={ui.lbRefines[place]} right={14} centerY={0} {...look.note} fontSize={22} />
        </node>
      ))}
    </layout>
    <node width={WIDTH} height={56}>
      <layout type="horizontal" align="center" left={14}>
        <label {...look.note} string="全身品质: " />
        <label bind={ui.lbQuality} {...look.value} />
      </layout>
      <layout type="horizontal" align="center" right={14}>
        <label {...look.note} string="共鸣等级: " />
        <label bind={ui.lbLevel} {...look.value} />
      </layout>
    </node>
    <node width={WIDTH} height={COLUMN.height}>
      <node frame="panel-well" {...COLUMN} left={0}>
        <label top={14} centerX={0} {...look.note} string="当前加成" />
        <Attributes bind={ui.now} role="plain" {...LINES} />
      </node>
      <node frame="arrow-next" />
      <node frame="panel-gain" {...COLUMN} right={0}>
        <label
          bind={ui.lbNext}
          top={14}
          centerX={0}
          width={COLUMN.width - 24}
          height={32}
          align="center"
          overflow="shrink"
          {...look.note}
        />
        <Attributes bind={ui.next} role="gain" {...LINES} />
      </node>
    </node>
  </Popup>
));
