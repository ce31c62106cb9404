/** The world of the country war. */

interface City {
  name: string;
  /** On the map, from its lower left corner. */
  pos: [x: number, y: number];
  size: 1 | 2 | 3;
  /** The country whose capital it is, else 0. */
  type: number;
  /** Who holds it when a war begins; 0 for nobody. */
  country: number;
  citybuild: string;
  /** Where roads lead, by places in this list, from 1. */
  next: number[];
}

export const CITIES: readonly City[] = [
  { name: '武威', pos: [330, 1836], size: 1, type: 0, country: 1, citybuild: 'town-1', next: [7] },
  { name: '朔方', pos: [800, 1946], size: 1, type: 0, country: 0, citybuild: 'camp', next: [3, 8] },
  { name: '晋阳', pos: [1250, 1870], size: 2, type: 0, country: 1, citybuild: 'town-2', next: [2, 5] },
  { name: '蓟城', pos: [1950, 1946], size: 2, type: 0, country: 1, citybuild: 'town-2', next: [5] },
  { name: '邺城', pos: [1640, 1768], size: 3, type: 0, country: 1, citybuild: 'town-3', next: [3, 4, 11, 12] },
  { name: '北海', pos: [2330, 1648], size: 1, type: 0, country: 1, citybuild: 'port', next: [12, 13] },
  { name: '天水', pos: [560, 1508], size: 2, type: 0, country: 2, citybuild: 'town-2', next: [1, 8, 14, 15] },
  { name: '街亭', pos: [830, 1688], size: 1, type: 0, country: 1, citybuild: 'camp', next: [2, 7, 9] },
  { name: '长安', pos: [1040, 1358], size: 3, type: 0, country: 1, citybuild: 'town-3', next: [8, 10, 14, 16] },
  { name: '潼关', pos: [1320, 1448], size: 2, type: 0, country: 1, citybuild: 'pass', next: [9, 11] },
  { name: '洛阳', pos: [1600, 1340], size: 3, type: 1, country: 1, citybuild: 'capital-wei', next: [5, 10, 12, 16] },
  { name: '官渡', pos: [1965, 1540], size: 1, type: 0, country: 1, citybuild: 'camp', next: [5, 6, 11, 17] },
  { name: '徐州', pos: [2270, 1328], size: 2, type: 0, country: 1, citybuild: 'town-2', next: [6, 17, 20] },
  { name: '五丈原', pos: [790, 1278], size: 1, type: 0, country: 2, citybuild: 'camp', next: [7, 9, 15] },
  { name: '汉中', pos: [640, 1078], size: 2, type: 0, country: 2, citybuild: 'town-2', next: [7, 14, 18, 22] },
  { name: '宛城', pos: [1440, 1208], size: 2, type: 0, country: 1, citybuild: 'town-2', next: [9, 11, 17, 19] },
  { name: '许昌', pos: [1870, 1198], size: 3, type: 0, country: 1, citybuild: 'town-3', next: [12, 13, 16, 20, 25] },
  { name: '剑阁', pos: [430, 918], size: 2, type: 0, country: 2, citybuild: 'pass', next: [15, 21] },
  { name: '襄阳', pos: [1330, 968], size: 3, type: 0, country: 1, citybuild: 'town-3', next: [16, 23, 24, 25] },
  { name: '合肥', pos: [2130, 1018], size: 1, type: 0, country: 1, citybuild: 'town-1', next: [13, 17, 28] },
  { name: '成都', pos: [350, 618], size: 3, type: 2, country: 2, citybuild: 'capital-shu', next: [18, 22, 34] },
  { name: '江州', pos: [700, 708], size: 2, type: 0, country: 2, citybuild: 'town-2', next: [15, 21, 23, 34] },
  { name: '夷陵', pos: [960, 788], size: 1, type: 0, country: 2, citybuild: 'camp', next: [19, 22, 24] },
  { name: '江陵', pos: [1220, 628], size: 2, type: 0, country: 2, citybuild: 'town-2', next: [19, 23, 26, 33] },
  { name: '江夏', pos: [1740, 806], size: 2, type: 0, country: 3, citybuild: 'port', next: [17, 19, 26, 27] },
  { name: '赤壁', pos: [1600, 608], size: 1, type: 0, country: 3, citybuild: 'port', next: [24, 25, 32] },
  { name: '柴桑', pos: [1980, 618], size: 2, type: 0, country: 3, citybuild: 'town-2', next: [25, 28, 31] },
  { name: '建业', pos: [2370, 808], size: 3, type: 3, country: 3, citybuild: 'capital-wu', next: [20, 27, 29] },
  { name: '吴郡', pos: [2620, 608], size: 2, type: 0, country: 3, citybuild: 'town-2', next: [28, 30] },
  { name: '会稽', pos: [2450, 378], size: 1, type: 0, country: 3, citybuild: 'town-1', next: [29, 31] },
  { name: '庐陵', pos: [2050, 338], size: 1, type: 0, country: 3, citybuild: 'town-1', next: [27, 30, 37] },
  { name: '长沙', pos: [1600, 348], size: 2, type: 0, country: 3, citybuild: 'town-2', next: [26, 33, 36] },
  { name: '武陵', pos: [1150, 318], size: 1, type: 0, country: 2, citybuild: 'town-1', next: [24, 32, 34, 36] },
  { name: '建宁', pos: [560, 348], size: 1, type: 0, country: 2, citybuild: 'town-1', next: [21, 22, 33, 35] },
  { name: '交趾', pos: [880, 118], size: 1, type: 0, country: 0, citybuild: 'town-1', next: [34, 36] },
  { name: '桂阳', pos: [1390, 128], size: 1, type: 0, country: 0, citybuild: 'town-1', next: [32, 33, 35, 37] },
  { name: '南海', pos: [1830, 118], size: 1, type: 0, country: 0, citybuild: 'port', next: [31, 36] },
];
