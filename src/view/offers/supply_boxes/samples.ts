import type { Samples } from '../../dev/kit/sample';

const now = () => Math.floor(Date.now() / 1000);
const boxes = [2, 1, 0].map((status, place) => ({ pos: place + 1, status, time: now() + 11_568 }));
const times = { openTimeS: 1, openTimeE: now() + 462_000, showTimeS: 1, showTimeE: now() + 462_000 };

export const samples: Samples = {
  supplybox_sys: {
    messages: { MsgActListRsp: { list: [{ uid: '10152-1', actId: 10152, ...times, timeType: 1 }] } },
    opened: () => {
      const info = { awdStatus: boxes, spicount: 1, total: 3, count: 1, status: 0 };
      kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgSpiritBoxInfoRsp.id, info);
    },
  },
  supplybox_unit: { rows: boxes },
};
