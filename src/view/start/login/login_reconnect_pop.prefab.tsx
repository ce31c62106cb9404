/*
 * Lays out the two faces of the connection message: a turning ring with a waiting text, and a
 * window that sends the player back to the login. The component's `setData` shows one and hides
 * the other.
 */
import { Block, prefab, set, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Lady } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { login_reconnect_pop } from './login_reconnect_pop';

/**
 * Both messages share one place, since only type 2 shows the first and only type 3 the second.
 */
const MESSAGE = { ...look.body, width: 500, y: 40, lineHeight: 42, align: 'center', overflow: 'resize' } as const;

/**
 * The strings here remain wherever the text table has no entry, as `onEnable` replaces them only
 * with texts it finds. Confirm and close lead to the same way out.
 */
export default prefab(login_reconnect_pop, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    <node node={ui.ndAwait}>
      <node node={ui.ndLoading} frame="fx-ring" width={110} height={110} />
      <label bind={ui.txtCircle} y={-100} {...look.scene} string="驿马正在赶路，请主公稍候…" />
    </node>
    <node node={ui.ndReLogin} frame="panel-window" width={620} height={400}>
      {use(Block)}
      <Lady />
      <node frame="title" width={350} centerX={0} top={-46}>
        <label bind={ui.txtTitle} y={4} {...look.windowTitle} string="驿报" />
      </node>
      <label bind={ui.txtReconnect} {...MESSAGE} string="驿路阻断，请主公重新登录。" />
      <label bind={ui.txtReferrals} {...MESSAGE} string="主公的账号已在别处登录。" />
      <TextButton text="确定" label={ui.txtSure} bottom={36} click={ui.didClickConfirmBtn} />
      <button frame="btn-close" right={-24} top={-28} click={ui.didClickCloseBtn} />
    </node>
  </node>
));
