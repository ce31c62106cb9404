import type { Flag, Id, ItemType, NoColumns, Pair, Point, Price, Rewards, ViewNumber } from '../forms';

/** A text of the game; ${str0}, ${str1} … are filled in. */
export interface I18nRow {
  value?: string;
  /** Its text replaces this one where the alternative wording is on. */
  overlapId?: Id<'i18n'>[];
}

/** A text of the login screen, or of a server error. Texts that MsgError shows stand in a pair of quotes. */
export interface ErrRow {
  content: string;
}

/** A tuning value: a number, or a list split by "|" with pairs split by ":". */
export interface ConfigvalueRow {
  content: string;
}

/** A colour, "#rrggbb". Rows 1 to 7 are the quality colours. */
export interface ColorRow {
  color?: string;
  outline?: string;
  /** On dark ground. */
  dark?: string;
  /** Its outline. */
  daout?: string;
  /** On bright ground. */
  bright?: string;
  /** Its outline. */
  brout?: string;
  /** Same as color. */
  content?: string;
}

/** A currency; the row id is its item id. */
export interface CurrencyRow {
  /** Its field of the role record. */
  name: string;
}

/** A reward list. */
export interface RewardRow {
  rewardDefs: Rewards;
}

/** A price. */
export interface ConsumeRow {
  consumeDefs: Price;
}

/**
 * Everything that can be owned or named, with currencies, heroes, gear and advisers, which have the same id in their
 * own table. Ids:
 * - 1 currencies, 1001 props, 2001 packs (the reward row has the id of its pack), 3001 dice, 3101 battle items
 * - 4101 books (4000 + kind * 100 + book), 4501 and 4601 papers of the stove and the school
 * - 10001 the player's own heroes by job, 10101 all others; 20101 their chips (hero + 10000)
 * - equipment 31000, ornaments 32000, silk bags 33000, weapons 34000, mounts 35000, war souls 36000, advisers 41000,
 *   troops 42000, each + quality * 100 + number (of equipment the slot)
 * - gems 38000 + type * 100 + grade, trigrams 50000 + suit * 100 + place * 10 + rank, war machines 70001
 */
export interface ItemRow {
  name?: string;
  /** Name in chat. */
  chinaname?: string;
  type?: ItemType;
  quality?: number;
  icon?: string;
  describe?: string;
  getway?: string;
  usecondition?: string;
  /** 1 use, 2 sell, 3 compose. */
  isuse?: number;
  /** 1 choose one, 2 not opened from the bag. */
  choicebox?: number;
  /**
   * CHIP: effectvalue[0] pieces make one; SWPAPER, SWUSEPAPER, STPAPER, STUSEPAPER, STUSEPAPERPART: workshop papers;
   * SWPLACE, STPLACE: places to work in, effectvalue[0] their quality;
   * DRILLLIMIT; CARDSTART; STUDTBOOK: effectvalue is book kind, book id; REDBAG: effectvalue[0] 2 needs a legion;
   * TRIES: effectvalue is a counter, how many more it gives; SUPERCARDRANK, SUPERCARDSTAR: fodder for heroes of the same
   * quality; FLAGBUFF; INSIGHT: the next rank of the enlightenment effectvalue[0]; OUTFIT: effectvalue[0] hangs in the
   * wardrobe.
   */
  effecttype?: string;
  /** Workshop level of a paper, hero level of CARDSTART. */
  effectcondition?: number;
  effectvalue?: number[];
  useenergy?: number;
  /** What a pack holds. */
  reward?: Id<'reward'>;
  goldline?: number;
  outline?: Id<'color'>;
  /** Functions that lead to it. */
  waybutton?: Id<'buttonsort'>[];
  light?: number;
}

/**
 * An animation. Fixed rows: 40002 lure of the battle tab, 40003 and 40004 shine of high qualities, 40005 tapping hand,
 * 50001 sparkle of a draw, 50007 dice, 50008 attack on a city.
 */
export interface AnimpathRow {
  /** Below art/. */
  path?: string;
  /** 1 skeleton, else frame sheet. */
  type?: number;
}

/**
 * Fixed rows: 1001 stage, 1002 battle, 1003 button, 1004 victory, 1005 defeat; of a fight: 1006 blade, 1007 hit,
 * 1008 arrow, 1009 shield, 1010 healing, 1011 death, 1012 coins.
 */
export interface SoundRow {
  /** 9 music, else effect. */
  TypeId?: number;
  /** Below the content server's resources. */
  wedPath?: string;
  loop?: number;
  /** Percent. */
  volumeAcquiescent?: number;
}

/** A figure. */
export interface ImageRow {
  head?: string;
  pic?: string;
  model?: string;
  more?: number;
  /** Percent, 200 is usual. */
  scale?: number;
  overturn?: Flag;
  location?: Point;
  hideshadow?: number;
  /** Scale percent, y. */
  lineup?: Pair;
  /** Weapon kind, picks from skilllevel.actions. */
  weapon?: number;
}

/** The player's figure: one row for each of 4 jobs and 2 sexes. */
export interface RoleimageRow {
  id: number;
  job?: number;
  sex?: number;
  image?: string;
  story?: string;
  name?: string;
  pic?: string;
  model?: string;
}

/** Parts of random names. Row 1000 tells how many rows fill each column. */
export interface RandomrolenameRow {
  /** Family name. */
  qXingshi?: string | number;
  qFemalename?: string | number;
  qMalename?: string | number;
}

/** A word refused in chat and names. */
export interface StopwordRow {
  word: string;
  /** Refused in names only: nobody may pose as somebody else. */
  inNames?: Flag;
}

/** A face of the chat, written "#" and the row id. */
export interface FacesRow {
  /** Place in the sheet. */
  position: Point;
}

/** Items of the view with this key shine. */
export interface LightRow {
  light: Flag;
}

/** Replaces the whole of the built-in view with this number. */
export interface ViewRow {
  viewName?: string;
  /** Tab. */
  chooseNum?: number;
  btnId?: Id<'buttonsort'>;
  activeId?: number;
  showType?: number;
  ComBaseId?: string;
  typeBtn?: number;
  cond?: { type?: string; name?: string; viewId?: ViewNumber; value?: number; tips?: Id<'i18n'>; alart?: Id<'i18n'> }[];
}

/** Adds to a tabbed container. */
export interface BaseuidataRow {
  ui?: string;
  titleName?: string;
  floorTop?: number;
  bottomHide?: number;
  createButtonBtn?: number;
  showRuleId?: number;
  list?: {
    panelUI?: string;
    btnId?: Id<'buttonsort'>;
    i18nId?: Id<'i18n'>;
    imgBtn?: number;
    args?: number;
    hide?: number;
    activity?: number;
    /** Asks a data class whether the tab is there. */
    showBtnFun?: { DataName: string; FuncName: string };
  }[];
}

/** Where an item comes from. */
export interface AccessRow {
  superrule?: { key: number }[];
  type?: number;
  /** Key 1 view, 2 bottom bar. */
  link?: { key: number; value: ViewNumber; botnum?: number }[];
}

/** Texts, items, pictures and the like. */
export interface BasisTables {
  i18n: I18nRow;
  err: ErrRow;
  configvalue: ConfigvalueRow;
  color: ColorRow;
  currency: CurrencyRow;
  reward: RewardRow;
  consume: ConsumeRow;
  item: ItemRow;
  animpath: AnimpathRow;
  sound: SoundRow;
  image: ImageRow;
  roleimage: RoleimageRow;
  randomrolename: RandomrolenameRow;
  stopword: StopwordRow;
  faces: FacesRow;
  /** A head frame that can be owned. */
  headframe: NoColumns;
  light: LightRow;
  view: ViewRow;
  baseuidata: BaseuidataRow;
  access: AccessRow;
}
