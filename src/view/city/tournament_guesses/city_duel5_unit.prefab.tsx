import { type Members, prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Tick } from '../../../kit/controls/check';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { city_duel5_unit } from './city_duel5_unit';

const BOX = { bottom: 16, height: 76 };
const OPTION = { width: 176, step: 184 };
const DONE = { right: 14, bottom: 16, width: 144, height: 76 };

const Option = ({ ui, place }: { ui: Members<city_duel5_unit>; place: number }) => (
  <button
    frame="panel-well"
    {...BOX}
    left={16 + place * OPTION.step}
    width={OPTION.width}
    data={place}
    quick
    zoom={1}
    click={ui.didClickChooseBtn}
  >
    <sprite bind={ui.spChosen[place]} frame="row-on" {...full} active={false} />
    <Tick tick={ui.ndTwoChoose[place]} size={34} left={10} centerY={1} />
    <label bind={ui.txtTwo[place]} left={50} right={8} centerY={1} height={36} overflow="shrink" {...look.value} />
  </button>
);

export default prefab(city_duel5_unit, ui => (
  <node frame="row" width={548} height={158}>
    <node node={ui.ndMask} frame="row-off" {...full} active={false} />
    <label bind={ui.txtTitle} left={22} top={14} width={370} height={40} overflow="shrink" {...look.name} />
    <layout type="horizontal" align="center" spacingX={6} right={18} top={16} height={36}>
      <node frame="itemicon/guess-ticket" width={34} height={34} />
      <label bind={ui.txtItemCount} {...look.note} />
    </layout>
    <node node={ui.ndTwo} {...full}>
      <Option ui={ui} place={0} />
      <Option ui={ui} place={1} />
    </node>
    <button node={ui.ndOne} frame="panel-well" {...BOX} left={16} width={360} zoom={1} click={ui.didClickOpenView}>
      <sprite bind={ui.spChosen[2]} frame="row-on" {...full} active={false} />
      <label
        bind={ui.txtChooseName}
        centerY={1}
        width={270}
        height={36}
        align="center"
        overflow="shrink"
        {...look.value}
      />
      <node node={ui.ndArrow} frame="ico-arrow" right={16} centerY={1} width={30} height={30} />
    </button>
    <TextButton node={ui.ndButton} text="竞猜" role="jade" {...DONE} click={ui.didClickCheerBtn} />
    <TextButton node={ui.ndGuessed} text="已竞猜" role="off" {...DONE} active={false} />
    <sprite bind={ui.spResult} frame="guess-right" right={44} bottom={12} active={false} />
  </node>
));
