import { VIEW } from '../../../../content/names';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { LEADER } from '../../../global/team';
import { i18n } from '../../../helpers/i18n';
import { getQualityColor, setLevelColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { attributeTexts } from '../../../helpers/things/attributes';
import { heroName, jobName } from '../../../helpers/things/heroes';
import { openReborn } from '../../../helpers/things/items';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { camp_seal } from '../../../kit/heroes/camp_seal';
import type { star_row } from '../../../kit/heroes/star_row';
import type { skill_row } from '../../../kit/things/skill_row';
import type { attribute_list } from '../../../kit/values/attribute_list';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { Config } from '../../../tables/config';
import { chooseHero } from '../../common/units/choose_hero';
import { view_base } from '../../view_base';
import { type HeroAttribute, type HeroRecord, levelOf, skillsOf, valueOfHero } from './hero_record';
import type { title_bonuses } from './title_bonuses';

interface DetailData {
  item: HeroRecord;
  /** Offers to take a hero of the bag back to his beginnings. */
  reborn?: boolean;
  hideButton?: boolean;
  /** Leads a hero of the bag to where he is raised. */
  showUpButton?: boolean;
  /** Raises the attributes that are shown: "attribute:share|…". */
  attrRate?: string;
}

const TEXT = { lead: 1002197, awakened: 1002316, nobody: 1001051 };
const MAIN: HeroAttribute[] = [2, 1, 5, 6];
const OTHERS: HeroAttribute[] = [3, 4, 7, 8, 11, 12, 13, 14, 9, 10];

/** Everything about a hero. */
export class card_detail_pop extends view_base {
  ndLight!: Node;
  spHero!: Sprite;
  txtName!: Label;
  txtJob!: Label;
  camp!: camp_seal;
  txtLevel!: Label;
  txtRank!: Label;
  stars!: star_row;
  txtAwaken!: Label;
  txtStory!: Label;
  txtMain!: Label[];
  attributes!: attribute_list;
  skills!: skill_row[];
  bonuses!: title_bonuses;
  ndChange!: Node;
  ndReborn!: Node;
  ndRaise!: Node;
  private data!: DetailData;

  override initData(data: DetailData): void {
    this.data = data;
    const { item, reborn, hideButton, showUpButton } = data;
    const { lv = 1, star = 0, rank = 0 } = item;
    this.showHero();
    this.showValues();
    skillsOf(item).forEach((skill, place) => {
      this.skills[place]?.setSkill(skill);
    });
    this.bonuses.show(item.id, levelOf(item));
    const isRaised = lv !== 1 || star !== 0 || rank !== 0;
    this.ndChange.active = !hideButton && !reborn && item.pos !== LEADER;
    this.ndReborn.active = !hideButton && !!reborn && isRaised;
    this.ndRaise.active = !!showUpButton;
  }

  override initWidget(): void {
    this.addStateLister(({ list = [] }) => this.followHero(list), 'MsgUpdateCardBagRsp');
  }

  private showHero(): void {
    const { item } = this.data;
    const { id, pos, rank = 0, star = 0, awaken = 0 } = item;
    const { card = '', quality, group, story = '' } = Config('card')?.[id] ?? {};
    const isLeader = pos === LEADER;
    this.autoSetSprite(this.spHero, this.getCardPath('newcard', card));
    this.ndLight.color = getQualityColor(quality);
    setTxtItemColor(this.txtName, { id });
    if (isLeader) this.txtName.string = heroName(item);
    this.txtJob.string = `·${jobName(id)}${isLeader ? `·${i18n(TEXT.lead)}` : ''}`;
    this.camp.setCamp(group);
    setLevelColor(levelOf(item), this.txtLevel);
    this.txtRank.string = `+${rank}`;
    this.stars.setStars(star, awaken);
    this.txtAwaken.string = awaken ? i18n(TEXT.awakened, awaken) : '';
    this.txtStory.string = story;
  }

  private showValues(): void {
    const { item, attrRate } = this.data;
    const base = kivra.DataMgr.getDataInst('Card').getCardAttr(item as Hero, attrRate);
    const texts = (id: HeroAttribute) => attributeTexts([id, valueOfHero(item, id, base)], '');
    MAIN.forEach((id, place) => {
      this.txtMain[place].string = texts(id).value;
    });
    this.attributes.setAttributes(OTHERS.map(texts));
  }

  /** Shows how the hero was raised meanwhile. */
  private followHero(heroes: readonly HeroRecord[]): void {
    const { item, showUpButton } = this.data;
    const raised = heroes.find(({ uid }) => uid === item.uid);
    if (!showUpButton || !raised) return;
    Object.assign(item, raised);
    this.showValues();
  }

  // ---- what can be done

  didClickCulture(): void {
    chooseHero(this.data.item.pos, { showType: 'level', nobody: TEXT.nobody, chosen: () => this.close() });
  }

  didClickReBorn(): void {
    const { item } = this.data;
    openReborn(item, 'card', () => {
      kivra.Net.request(Proto_MAP.Card.MsgResetCardReq, { uid: item.uid });
      this.close();
    });
  }

  didClickFoster(): void {
    const { item } = this.data;
    item.level = item.lv;
    openDesignatedUI(VIEW.culture, { cardList: [item], select: item });
    this.close();
  }

  didClickUp(): void {
    kivra.ViewMgr.showUI('card_uplv_sys', null, 0, { bagUid: this.data.item.uid });
    this.close();
  }
}

register(card_detail_pop);
