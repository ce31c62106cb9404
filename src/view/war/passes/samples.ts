/*
 * Sample data for the views of the passes: messages for the two roads, a filled row for the single
 * post.
 */
import { HERO } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';

const posts = [
  { lv: 5, roleId: 7, name: '青萝', head: HERO.simaYi },
  { lv: 10, roleId: 8, name: '何惊鸿', head: HERO.lvBu },
  { lv: 15, roleId: 9, name: '李长风', head: HERO.guanYu },
];
const messages = { ...ownRole, MsgRisePassInfoRsp: { riseLv: 12, list: posts } };

/**
 * Makes the player the holder of post 5, so the sample row, held by role 8, offers a fight.
 */
function before(): void {
  globalThis.RoleId = 7;
}

export const samples: Samples = {
  city_customs_sys: { messages },
  city_customs2_sys: { before, messages },
  city_customs_unit: { before, rows: [{ level: 10, reward: 20_310, nowlv: 12, item: posts[1] }] },
};
