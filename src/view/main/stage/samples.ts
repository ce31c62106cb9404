import { farStage, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  battle_reward_sys: { messages: { MsgMainPassLvUpdate: { passLv: 12 }, MsgPassRwdInfoRsp: { list: [1] } } },
  main_sceneUI_sys: { messages: farStage },
  offline_sys: {
    messages: { MsgMainPassLvUpdate: { passLv: 12 }, MsgLogoutInfoRsp: { allLogout: 0, curOut: 31_000 } },
  },
};
