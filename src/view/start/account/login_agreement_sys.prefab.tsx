/*
 * Lays out a popup for long texts: a scroll area whose lines are made from the unit prefab, links
 * to further texts below it, and the two answers at the bottom. The view decides which of the
 * buttons show and sets the lower edge of the scroll area to match, so the `Align` has just a top
 * here.
 */
import { Align, prefab, set, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_agreement_sys } from './login_agreement_sys';
import login_agreement_unit from './login_agreement_unit.prefab';

/**
 * The text leaves touches alone so that the button around it gets the click.
 */
const LINK = { ...look.note, fontSize: 26, color: '#186a68', handleTouch: false };

/**
 * The row of links and the way back share the same place at 136 from the bottom, since the view
 * shows one of them at a time.
 */
export default prefab(login_agreement_sys, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtTitle} closeNode={ui.ndCloseBtn} height={1020}>
    {set(ui.unit, login_agreement_unit)}
    <node width={500}>
      {use(Align, { bind: ui.textWidget, top: 70, centerX: 0 })}
      <scroll bind={ui.vwText} content={ui.ndLines} left={0} right={0} top={0} bottom={6}>
        <layout node={ui.ndLines} type="vertical" />
      </scroll>
      <fill left={0} right={0} bottom={0} height={2} color="#c79a5a" />
    </node>
    <layout node={ui.ndContentBtn} type="horizontal" spacingX={16} bottom={136} centerX={0}>
      <button node={ui.btnContent} width={250} height={72}>
        <rich {...LINK} />
      </button>
    </layout>
    <button node={ui.btnBack} width={250} height={72} bottom={136} centerX={0} click={ui.onClickBack}>
      <rich {...LINK} string="<u>返回用户协议</u>" />
    </button>
    <node node={ui.ndBotBtn} width={520} height={88} bottom={36} centerX={0}>
      <TextButton role="silk" text="拒绝" label={ui.txtCancel} x={-140} click={ui.onClickCancel} />
      <TextButton text="同意" label={ui.txtSure} x={140} click={ui.onClickSure} />
    </node>
  </Popup>
));
