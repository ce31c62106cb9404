import { showTeam } from '../models/Card';
import { campaign } from '../parts/campaign';
import { tellAttributes } from '../parts/gains';
import { purse } from '../parts/purse';
import { ownHero, power } from '../parts/team';
import { proto } from '../protocol';
import type { Command } from '.';

export const roleCommands: Record<string, Command> = {
  /** setpass STAGE: the last one that was won. */
  setpass(player, words) {
    const passLv = words.number();
    campaign(player.role).passLv = passLv;
    player.send(proto.MainPass.MsgMainPassLvUpdate, { passLv });
  },

  /** setrolelv LEVEL: the role's and its own hero's, which are the same. */
  setrolelv(player, words) {
    const { role } = player;
    const lv = words.number() || words.refuse();
    ownHero(role).lv = lv;
    showTeam(player);
    tellAttributes(player, { lv, power: power(role) });
  },

  /** roledata NAME VALUE: sets a currency. */
  roledata(player, words) {
    const own: Record<string, number> = purse(player.role);
    const name = words.text();
    if (!Object.hasOwn(own, name)) words.refuse();
    own[name] = words.number();
    tellAttributes(player, { [name]: own[name] });
  },
};
