import { farStage, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

export const samples: Samples = {
  battle_reward_unit: {
    messages: { MsgMainPassLvUpdate: { passLv: 12 } },
    rows: [3, 10, 15].map((condition, i) => ({
      cfgData: { id: i + 1, condition, reward: [{ type: 'item', value: '1019:1' }] },
      canGet: i === 1,
      isPass: !i,
    })),
  },
  battle_reward_sys: { messages: { MsgMainPassLvUpdate: { passLv: 12 }, MsgPassRwdInfoRsp: { list: [1] } } },
  main_scene_sys: { messages: farStage },
  main_sceneUI_sys: { messages: farStage },
  offline_sys: {
    messages: {
      ...sampleTeam,
      MsgMainPassLvUpdate: { passLv: 12 },
      MsgLogoutInfoRsp: { allLogout: 0, curOut: 31_000 },
      MsgOfficialMultipleRsp: { list: [{ type: 2, multiple: 24 }] },
    },
  },
};
