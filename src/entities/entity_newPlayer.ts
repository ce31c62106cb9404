import { BATTLE } from '../../content/names';
import { dressedIn } from '../../content/schema/figures';
import { fadeIn, frameByName, type Label, Layout, type Node, register, type Sprite, scaleTo } from '../engine';
import { BETWEEN_PLAYERS, RealType, Side } from '../global/battle';
import { getColorCfg, getLvName, setQualityColor } from '../helpers/texts/colors';
import { otherSide } from '../mgrs/battle/report';
import { Config } from '../tables/config';
import { lang } from '../tables/lang_cn';
import { Act } from './acts';
import { role_figure } from './role_figure';
import { showTitle } from './titles';

/** A hero of the player's own line-up, as far as a unit shows it. */
interface HeroInfo {
  id: number;
  maxHP?: number;
  level?: number;
  lv?: number;
}

/** From the figure's middle outwards to its side bar, and from there back to the first icon. */
const SIDE_BAR = 120;
const ICONS_END = 58;
/** Hit points above the head stand here at most, and are that much smaller than at the side. */
const HEAD_BAR = { y: 166, gap: 8, scale: 0.5 };

/** Name, bars and shadow come into sight with the figure, or without it when it does not load. */
const ENTRY = { seconds: 0.2, patience: 3 };

const USUAL_ENERGY = 700;
/** The banner of the campaign holds up the first round. */
const BANNER_SECONDS = 1;

/** Row of `color` for soldiers, whose quality is the lowest; heroes have the colour of theirs. */
const SOLDIER_COLOR = 8;

/** A fighter with its name, hit points and energy, in the battle view or on the idle stage. */
export class entity_newPlayer extends role_figure {
  ndTopInfo!: Node;
  ndTopMain!: Node;
  txtTopJobName!: Label;
  ndSideInfo!: Node;
  ndSideMain!: Node;
  txtSideJobName!: Label;
  txtSideLvName!: Label;
  /** The bar around the hit points. */
  ndBlood!: Node;
  spBlood!: Sprite;
  ndEnergy!: Node;
  /** Both rows of icons, one after the other. */
  ndIcons!: Node;
  declare ndTopLay: Node;
  declare ndBotLay: Node;
  ndTitle!: Node;

  // ---- set by whoever makes it, before it enters the scene
  /** Whether it has its name above its head, or a bar at its side. */
  showTop = false;
  showSide = false;
  /** The report's sides stand on each other's places. */
  exchange = false;
  /** The player's own character. */
  isMain = false;
  cardInfo: HeroInfo | undefined;

  /** The figure above whose head the bars stand. */
  private measured: string | null = null;
  /** Nobody has seen yet whom it stands for. */
  private isExpected = false;
  _cardId: number | undefined;
  _lvTank: number | undefined;
  energy = 0;
  totalEnergy = USUAL_ENERGY;
  _nowEnergy = 0;

  override onLoad(): void {
    this._initEvent();
    super.onLoad();
    this.refreshWardrobe();
    this._setObjInfo();
    this.setTitle();
  }

  _initEvent(): void {
    this.addStateLister(({ data }) => {
      if (data?.some(({ name }) => name === 'name')) this._setRoleName();
    }, 'MsgRoleAttrUpdate');
    this.addStateLister(() => this.setTitle(), 'MsgTitleUpdate');
    this.addStateLister(() => this.isMain && this._setCardInfo(), 'MsgWardrobeUpdate');
  }

  /** Finds the side of the screen on which it stands. */
  refreshWardrobe(): void {
    this._exchangeSide = this.exchange ? otherSide(this.side) : this.side;
  }

  // ---- what it shows

  /** Shows whom it stands for; again for each new enemy that takes over the unit. */
  _setObjInfo(): void {
    const { parInfo, cardInfo } = this;
    this.isDie = false;
    this.ndTopInfo.active = this.showTop;
    this.ndSideInfo.active = this.showSide;
    this.arrangeBars();
    if (parInfo) this.takeReport(parInfo);
    else if (cardInfo) {
      this.HPPP = cardInfo.maxHP || this.HPPP;
      this.HP = this.HPPP;
      this.takeHero(cardInfo);
    }
    this.setBloodInfo();
    const banner = BattleType === BATTLE.campaign ? BANNER_SECONDS : 0;
    this.scheduleOnce(this.setEnergyInfo, MecTime + banner);
    this.isExpected = true;
    this.node.opacity = 0;
    this.scheduleOnce(this.appear, ENTRY.patience);
    this._setCardInfo();
  }

  private appear(): void {
    if (!this.isExpected) return;
    this.isExpected = false;
    this.node.runAction(fadeIn(ENTRY.seconds));
  }

  /** The bars above the head follow the height of whoever the unit is. */
  override playAnimation(name: string): void {
    super.playAnimation(name);
    const { _actPath, _cardPath, showTop, ndBlood } = this;
    const still = this._animation?.clips.get(name)?.frames[0];
    if (still) this.appear();
    const isUpright = _actPath === Act.stand || _actPath === Act.walk;
    if (!showTop || !still || !isUpright || this.measured === _cardPath) return;
    this.measured = _cardPath;
    const height = this._posY + still.frame.height * (1 - still.anchorY) * still.scaleY * this.animScale;
    ndBlood.y = Math.min(HEAD_BAR.y, height + HEAD_BAR.gap);
    this.ndTopInfo.y = ndBlood.y - HEAD_BAR.y;
  }

  private arrangeBars(): void {
    const { ndBlood, txtBlood, ndSideInfo, ndIcons, showTop, _exchangeSide } = this;
    const isEnemy = _exchangeSide === Side.enemy;
    const outwards = isEnemy ? 1 : -1;
    this.spBlood.spriteFrame = frameByName(isEnemy ? 'bar-red' : 'bar-jade');
    this.ndEnergy.scaleX = 0;
    this.measured = null;
    ndSideInfo.x = outwards * SIDE_BAR;
    txtBlood.node.active = !showTop;
    ndBlood.setPosition(showTop ? 0 : ndSideInfo.x, showTop ? HEAD_BAR.y : ndSideInfo.y);
    ndBlood.scale = showTop ? HEAD_BAR.scale : 1;
    ndIcons.x = -outwards * ICONS_END;
    ndIcons.anchorX = isEnemy ? 0 : 1;
    for (const row of [ndIcons, this.ndTopLay, this.ndBotLay]) row.getComponent(Layout)!.reverse = !isEnemy;
  }

  private takeReport(info: NonNullable<role_figure['parInfo']>): void {
    const { hp, totalHp, energy = 0, recover = 0, totalEnergy, imgInfo = {} } = info;
    this.HP = hp;
    this.HPPP = totalHp || hp;
    this.energy = energy;
    this._nowEnergy = energy;
    this.recover = recover;
    this.totalEnergy = totalEnergy || USUAL_ENERGY;

    const { imageId, name = '', job, quality = 1, lv, owner } = imgInfo;
    const isOwn = this._exchangeSide === Side.own;
    const showsJob = isOwn || [...RealType, ...BETWEEN_PLAYERS].includes(BattleType);
    this.ndSideMain.active = isOwn && !!owner;
    this._lvTank = lv;
    this._modelId = imageId ?? 0;
    this._cardPath = imageId ? this.getCardHeadPath(imageId, null, true) : null;
    this.txtTopJobName.string = name;
    this.txtSideJobName.string = showsJob ? withJob(name, job) : name;
    colorName(this.txtTopJobName, quality);
    colorName(this.txtSideJobName, quality);
  }

  /** A fallen hero who is at full strength again does not fade any more. */
  override recoverHP(): void {
    if (this.isDie) this.node.stopAllActions();
    super.recoverHP();
    this.setBloodInfo();
  }

  private takeHero({ id, level, lv }: HeroInfo): void {
    this._cardId = id;
    this._lvTank = level ?? lv;
  }

  /** Shows what has become of its hero. */
  _updateTank(hero: HeroInfo): void {
    this.takeHero(hero);
    this._setCardInfo();
  }

  _setCardInfo(): void {
    const card = Config('card')?.[this._cardId ?? ''];
    if (card?.model) {
      const { currentDress } = kivra.NewStore.getData('wardrobeInfo');
      this._modelId = dressedIn(this.isMain ? currentDress : null, card.model);
      this._cardPath = this.getCardHeadPath(this._modelId, null, true);
      colorName(this.txtTopJobName, card.quality);
      this._setRoleName();
    }
    this.txtSideLvName.string = this._exchangeSide === Side.own ? getLvName(this._lvTank ?? 0) : '';
    this.addWeapon();
    this.fetchClips();
  }

  /** A blow must not wait for its pictures. */
  private fetchClips(): void {
    if (!this._cardPath) return;
    for (const clip of [Act.walk, Act.attack, Act.hit, Act.die, Act.cheer]) this._loadAnim(this._animaPath + clip);
  }

  _setRoleName(): void {
    const card = Config('card')?.[this._cardId ?? ''];
    if (!card) return;
    const { roleData } = kivra.NewStore.getData('roleInfo');
    this.ndTopMain.active = this.isMain;
    this.txtTopJobName.string = withJob((this.isMain && roleData?.name) || card.name, card.type);
  }

  /** The title that the player wears floats over their own character. */
  setTitle(): void {
    showTitle(this.ndTitle, this.isMain ? kivra.NewStore.getData('titleInfo').currentDress : 0);
  }

  // ---- energy

  setEnergyInfo(): void {
    const { ndEnergy, recover, totalEnergy, _nowEnergy } = this;
    if (!recover || !totalEnergy) return;
    const share = (energy: number) => Math.max(0, Math.min(1, energy / totalEnergy));
    ndEnergy.stopAllActions();
    ndEnergy.scaleX = share(_nowEnergy);
    ndEnergy.runAction(scaleTo(1 / this.batSpeed, share(_nowEnergy + recover), 1));
  }

  /** One step further: by its own rate, if no other amount is given. */
  override _refreshEnergy(amount?: number): void {
    this._nowEnergy = Math.max(0, Math.min(this._nowEnergy, this.totalEnergy) + (amount || this.recover));
    this.setEnergyInfo();
  }

  _cleanEnergy(): void {
    this._nowEnergy = 0;
    this.ndEnergy.stopAllActions();
    this.ndEnergy.scaleX = 0;
  }
}

function withJob(name = '', job?: number): string {
  const title = job && lang.OccupationType[job];
  return title ? `${name}.${title}` : name;
}

function colorName(label: Label, quality = 1): void {
  if (quality > 1) setQualityColor(label, quality);
  else getColorCfg(label, SOLDIER_COLOR);
}

register(entity_newPlayer);
