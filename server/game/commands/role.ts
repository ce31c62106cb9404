import { tellAttributes } from '../goods/gains';
import { purse } from '../goods/purse';
import { ownHero, setLevel, tellHeroes } from '../heroes/team';
import { campaign } from '../main/progress';
import { command } from '../obey';
import { proto } from '../protocol';

/** setpass STAGE: the last one that was won. */
command('setpass', (player, words) => {
  const passLv = words.number();
  campaign(player.role).passLv = passLv;
  player.send(proto.MainPass.MsgMainPassLvUpdate, { passLv });
});

/** setrolelv LEVEL: the role's and its own hero's, which are the same. */
command('setrolelv', (player, words) => {
  const own = ownHero(player.role);
  setLevel(own, words.number() || words.refuse());
  tellHeroes(player, [own]);
});

/** roledata NAME VALUE: sets a currency. */
command('roledata', (player, words) => {
  const own: Record<string, number> = purse(player.role);
  const name = words.text();
  if (!Object.hasOwn(own, name)) words.refuse();
  own[name] = words.number();
  tellAttributes(player, { [name]: own[name] });
});
