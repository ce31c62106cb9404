import { chatLine, farStage, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  act_actbtns_sys: { data: { btnId: 1093 }, messages: farStage },
  main_bottom_sys: {
    messages: { MsgWorldChatUpdate: { msgList: [{ channel: 1, roleId: 7, msg: chatLine('军团战还差两人，速来！') }] } },
  },
  main_btn_unit: { rows: [1025, 1037, 1086], messages: farStage },
  main_sys: { messages: farStage },
  main_top_sys: {},
  main_newbuild_pop: { data: [1023] },
  main_newfunc_pop: { data: [1030] },
};
