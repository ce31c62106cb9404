import { Align, Block, prefab, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Tick } from '../../../kit/controls/check';
import { Lady, Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { common_alert6_pop } from './common_alert6_pop';

const WIDTH = 500;
/** Reaches over the edges of every window. */
const EVERYWHERE = { width: 4000, height: 4000 };

export default prefab(common_alert6_pop, ui => (
  <Popup
    view={ui}
    title=""
    titleLabel={ui.txtTitle}
    frame={ui.ndBgBig}
    close={ui.onBtnCloseClick}
    closeNode={ui.ndCloseBtn}
    height={430}
  >
    <node node={ui.ndBlock} {...EVERYWHERE}>
      {use(Block)}
    </node>
    <Lady />
    <node node={ui.ndBgDes} width={WIDTH} height={230} top={50} centerX={0}>
      <rich bind={ui.rtDescribe} {...look.body} lineHeight={46} maxWidth={WIDTH}>
        {use(Align, { bind: ui.rtWidget, centerX: 0, centerY: 10 })}
      </rich>
      <scroll node={ui.vwTxtScroll} left={0} right={0} top={10} bottom={10}>
        <rich bind={ui.rtDesScroll} {...look.body} lineHeight={42} maxWidth={WIDTH} />
      </scroll>
      <button bind={ui.btnToggle} width={260} height={56} bottom={0} centerX={0} click={ui.onBtnToggleClick}>
        <Tick tick={ui.ndTick} size={40} x={-100} />
        <label x={25} {...look.note} string="今日不再提示" />
      </button>
    </node>
    <label bind={ui.txtCloseTime} {...look.note} top={46} right={40} />
    <TextButton
      node={ui.btnCancelLeft}
      x={-140}
      bottom={36}
      role="silk"
      text="取消"
      label={ui.txtCancel}
      click={ui.onBtnCancelClick}
    />
    <TextButton
      node={ui.btnSureRight}
      x={140}
      bottom={36}
      text="确定"
      label={ui.txtSureRight}
      click={ui.onBtnSureClick}
    />
    <TextButton node={ui.btnSureMiddle} bottom={36} text="确定" label={ui.txtSureMiddle} click={ui.onBtnSureClick} />
    <node node={ui.ndBackBtn} bottom={-60} centerX={0}>
      <label node={ui.ndBackTips} bind={ui.txtUnderCloseTips} {...look.scene} />
    </node>
  </Popup>
));
