import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  guide_sys: {
    data: {
      guideid: 1,
      stepid: 10,
      stepidx: 0,
      stepcfg: {
        rect: [[224, 246, 272, 94]],
        graybg: 1,
        hand: 1,
        chat: '主公，黄巾当道！点此<color=#b92d24>挑战首领</color>，夺下第一关！',
        dialog: 1,
        dialogpos: [344, 624],
        dialogsize: [360, 136],
        talkwidth: 300,
        talkpos: [42, 30],
        girl: 1,
        girlpng: 'qingluan',
        girlpos: [165, 356],
      },
      resetcall() {},
      closecall() {},
      finishcall: () => true,
    },
  },
};
