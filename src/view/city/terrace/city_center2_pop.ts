import type { TongQueTan } from '../../../../content/made/messages';
import { COUNTER } from '../../../../content/names';
import { partOf } from '../../../../content/rules/guidance';
import { type Label, register } from '../../../engine';
import { objToArr } from '../../../helpers/data';
import { setLevelColor } from '../../../helpers/texts/colors';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { hasTries } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { painting_stand } from './painting_stand';

interface Target {
  item: TongQueTan.Painting;
  /** Its place among those that are shown. */
  index: number;
}

/** Asks before the player guides somebody's painting. */
export class city_center2_pop extends view_base {
  stand!: painting_stand;
  txtName!: Label;
  txtAid!: Label;
  txtLevel!: Label;
  ndReward!: item_row;
  private target!: Target;

  override initData(target: Target): void {
    this.target = target;
    const { id, name, aname, lv } = target.item;
    this.stand.setKind(id);
    this.txtName.string = name;
    this.txtAid.string = aname || lang.NotHave;
    setLevelColor(lv, this.txtLevel);
    const { rate = 0 } = objToArr(Config('tongrate')).at(-1) ?? {};
    this.ndReward.setItems(partOf(getItemDataAtStr(Config('tongque')?.[id]?.reward, false), rate));
  }

  override initWidget(): void {
    this.addStateLister(() => this.close(), 'MsgTongGuideRsp');
  }

  didClickButton(): void {
    const { item, index } = this.target;
    // somebody else may have come to that place meanwhile
    if (kivra.NewStore.getData('TongQueTanInfo').tarList?.[index]?.roleId !== item.roleId) this.close();
    else if (hasTries(getOneTypeCount(COUNTER.guidance)?.today)) {
      kivra.Net.request(Proto_MAP.TongQueTan.MsgTongGuideReq, { pos: index + 1 });
    }
  }
}

register(city_center2_pop);
