import { type Label, register, type Sprite } from '../../../engine';
import { getCampName } from '../../../helpers/texts/colors';
import { view_base } from '../../view_base';
import { BANNER_INKS, flagOf } from '../country/flags';

/** Who stands before each capital: the lord in the middle. */
const LORDS = [
  ['xiahoudun', 'caocao', 'zhangliao'],
  ['guanyu', 'liubei', 'zhangfei'],
  ['zhouyu', 'sunce', 'sunshangxiang'],
];

/** What they call the player to. */
const WORDS = ['奉天子以令不臣，随孟德扫平四海', '匡扶汉室，还于旧都，大业在此一举', '据江东之险，与诸君共图天下'];

/** For which country the player fights this month. */
export class fight_camp_sys extends view_base {
  spBanner!: Sprite;
  spCapital!: Sprite;
  spLords!: Sprite[];
  txtSeal!: Label;
  txtCamp!: Label;
  txtWords!: Label;
  private camp = 1;

  override initData({ camp }: { camp: number }): void {
    this.camp = camp;
  }

  override initWidget(): void {
    const { camp } = this;
    const name = getCampName(camp);
    this.autoSetSprite(this.spBanner, `art/scene/camp-banner-${flagOf(camp)}`);
    this.autoSetSprite(this.spCapital, `art/warbuild/capital-${flagOf(camp)}`);
    for (const [place, lord] of LORDS[camp - 1].entries()) {
      this.autoSetSprite(this.spLords[place], `art/bookfigure/${lord}`);
    }
    this.txtSeal.string = name[0];
    this.txtSeal.node.color = BANNER_INKS[camp - 1];
    this.txtCamp.string = name;
    this.txtWords.string = WORDS[camp - 1];
  }
}

register(fight_camp_sys);
