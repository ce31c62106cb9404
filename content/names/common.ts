export const VIEW = { itemInfo: 14, rules: 15, howMany: 19 } as const;

export const SETTING = {
  qualityNames: 10004,
  mapMiddle: 10121,
  /** Place of the views that leave the bottom bar in sight. */
  overBottomBar: 10146,
  walkingPace: 10157,
  /** Attributes that a hero for sale is shown with. */
  heroAttributes: 10158,
  /** 1: thousands and millions in place of 万 and 亿. */
  westernNumbers: 10160,
  /** Seconds that shown hours are shifted by. */
  hourShift: 10169,
  campColors: 10181,
  moneyDecimals: 10186,
  animatedFigures: 10116,
  headScale: 10148,
  headPictures: 10225,
  coinDecimals: 10228,
  askBeforeRare: 10229,
  enoughColor: 10145,
} as const;
