import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import { ASIDE, card_refine_sys } from './card_refine_sys';

const WIDTH = 540;
const COLUMN = { width: 230, height: 156 };
const TITLE = {
  top: 14,
  centerX: 0,
  width: 206,
  height: 32,
  align: 'center',
  overflow: 'shrink',
  ...look.note,
} as const;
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
      <layout type="horizontal" align="center" spacingX={10} left={14}>
        <label {...look.note} string="全身品质" />
        <label bind={ui.lbQuality} {...look.value} />
      </layout>
      <layout type="horizontal" align="center" spacingX={10} right={14}>
        <label {...look.note} string="共鸣" />
        <label bind={ui.lbLevel} {...look.value} />
      </layout>
    </node>
    <node width={WIDTH} height={COLUMN.height}>
      <node node={ui.ndNow} frame="panel-well" {...COLUMN} x={-ASIDE}>
        <label bind={ui.lbNow} {...TITLE} />
        <Attributes bind={ui.now} role="plain" {...LINES} />
      </node>
      <node node={ui.ndNext} {...full}>
        <node frame="arrow-next" />
        <node frame="panel-gain" {...COLUMN} x={ASIDE}>
          <label bind={ui.lbNext} {...TITLE} />
          <Attributes bind={ui.next} role="gain" {...LINES} />
        </node>
      </node>
    </node>
  </Popup>
));
