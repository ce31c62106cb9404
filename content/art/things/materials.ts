/** Light, middle and dark tone. */
type Tones = [light: string, middle: string, dark: string];

/** What things are made of. */
export const MATERIALS: Record<string, Tones> = {
  steel: ['#ffffff', '#cddbe4', '#8499ac'],
  iron: ['#b9c8d4', '#75899d', '#44546d'],
  black: ['#7f93b5', '#3f4d70', '#262f50'],
  silver: ['#ffffff', '#e2ebf1', '#9db0c4'],
  gold: ['#fff7c2', '#f7c544', '#b9701f'],
  sun: ['#fffdd6', '#ffe54a', '#cc9a18'],
  brass: ['#fff4c2', '#f2bd5c', '#a8661f'],
  bronze: ['#ffdfa4', '#cf8d3c', '#7f481f'],
  patina: ['#b2f0da', '#3f9f8f', '#1d5a60'],
  jade: ['#e4fff0', '#5ecb9b', '#1f7f68'],
  celadon: ['#f2fff8', '#a6e2d0', '#4a9a92'],
  white: ['#ffffff', '#e4f3e8', '#96c0b0'],
  cinnabar: ['#ff9f80', '#dc3f2c', '#8f1f20'],
  rose: ['#ffd6de', '#f27f96', '#b23a60'],
  orange: ['#ffd59e', '#f08c36', '#a84a1c'],
  straw: ['#fff5c8', '#eccb78', '#ad8236'],
  wood: ['#f2c48c', '#b97640', '#6f4023'],
  dark: ['#b48a6c', '#78493a', '#45262a'],
  bamboo: ['#f0f7ae', '#a9c450', '#5d7d2e'],
  leather: ['#e2ab7c', '#9e5f3a', '#5c3224'],
  hemp: ['#fffaf0', '#eadec4', '#b29c78'],
  silk: ['#fffdf4', '#fbedcc', '#d2b27a'],
  indigo: ['#93b4ee', '#3b5eb2', '#233472'],
  azure: ['#ccf4ff', '#41a8de', '#1b6092'],
  teal: ['#a8f2e6', '#2a9c98', '#135863'],
  violet: ['#ead2ff', '#9c62de', '#573094'],
  green: ['#bdf29c', '#4fab4c', '#24683a'],
  ink: ['#7380a6', '#353f66', '#1f2548'],
  stone: ['#f0f2f0', '#adb3b6', '#6a7280'],
  clay: ['#ffcba2', '#d07d4e', '#88462e'],
  ivory: ['#ffffff', '#f6ecd4', '#c6ae86'],
  ruby: ['#ffc4bc', '#ea3450', '#8b1442'],
  amber: ['#fff4ac', '#ffb52c', '#c2601a'],
  sapphire: ['#d8f5ff', '#4291f2', '#2446a8'],
  ice: ['#ffffff', '#d2eaff', '#82abf2'],
  pearl: ['#ffffff', '#ecf4ff', '#aebfe4'],
  flame: ['#fff8ac', '#ff9c30', '#d8381e'],
  spirit: ['#f2ffff', '#80e8ec', '#2a9cc2'],
};

/** The colours that the pieces are drawn in: main part, trim, cloth, lining. */
export const DRAWN: Tones[] = [
  ['#f6fbfe', '#c9d7e0', '#8398aa'],
  ['#fff2b3', '#f2bc45', '#b06c24'],
  ['#ff9f82', '#db4030', '#8f2122'],
  ['#fffaf0', '#efe0b8', '#c4a26c'],
];
