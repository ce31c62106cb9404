import { ACTIVITY } from '../../../../content/names';
import { now, running, type Samples } from '../../dev/kit/sample';

const boxes = [2, 1, 0].map((status, place) => ({ pos: place + 1, status, time: now + 11_568 }));

export const samples: Samples = {
  supplybox_sys: {
    messages: running(ACTIVITY.supplyBoxes),
    opened: () => {
      const info = { awdStatus: boxes, spicount: 1, total: 3, count: 1, status: 0 };
      kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgSpiritBoxInfoRsp.id, info);
    },
  },
  supplybox_unit: { rows: boxes },
};
