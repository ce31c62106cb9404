import { ruleKind } from '../rule';

/** 充值轮. */
export const payWheel = {
  /** For so much there is a draw. */
  price: ruleKind(1, { yuan: Number }),
  slot: ruleKind(2, { grade: Number }),
};
