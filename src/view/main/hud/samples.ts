import { BUTTON } from '../../../../content/names';
import { chatLine, farStage, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  act_actbtns_sys: { data: { btnId: BUTTON.events }, messages: farStage },
  main_bottom_sys: {
    messages: { MsgWorldChatUpdate: { msgList: [{ channel: 1, roleId: 7, msg: chatLine('军团战还差两人，速来！') }] } },
  },
  main_btn_unit: { rows: [BUTTON.arena, BUTTON.shop, BUTTON.rushes], messages: farStage },
  main_sys: { messages: farStage },
  main_top_sys: {},
  main_newbuild_pop: { data: [BUTTON.terrace] },
  main_newfunc_pop: { data: [BUTTON.dungeons] },
};
