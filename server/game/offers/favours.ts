import type { Descriptor, System } from '../../../content/made/messages';
import { CURRENCY } from '../../../content/names';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { post } from '../goods/mail';
import { gives } from '../goods/ways';
import { proto } from '../protocol';

gives(null, CURRENCY.gold);

const GOLD = 50;

/** What the player has done for the game on its platform, by its letter's title. */
const done = part<string[]>('favours', () => []);

/** Pays once, by mail. */
function favour<M>(request: Descriptor<M>, reply: Descriptor<System.MsgFollowRsp>, titleStr: string): void {
  answer(request, player => {
    const { game, role } = player;
    const isNew = !done(role).includes(titleStr);
    if (isNew) {
      done(role).push(titleStr);
      post(game, role, { titleStr, str: ['多谢主公厚爱，薄礼奉上。'], attach: [{ id: CURRENCY.gold, count: GOLD }] });
    }
    player.send(reply, { result: isNew });
  });
}

const { System: requests } = proto;
favour(requests.MsgFollowReq, requests.MsgFollowRsp, '收藏有礼');
favour(requests.MsgCareReq, requests.MsgCareRsp, '关注有礼');
favour(requests.MsgLoadReq, requests.MsgLoadRsp, '下载有礼');

// whoever has heard of the reward asks for it; its letter is there already
answer(requests.MsgGiveRwdStatusReq, () => {});
