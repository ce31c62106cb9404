/** Of each quality: the colour of the names, who has room, and what the cities are called. */
const CITIES = [
  { show: 1, fullnum: 12, names: ['临邛', '铜官', '大冶', '宛县'] },
  { show: 17, fullnum: 8, names: ['严道', '丹阳', '涪陵'] },
  { show: 16, fullnum: 5, names: ['朱提', '永昌'] },
];
export const allimine = CITIES.flatMap(({ names, ...city }, place) =>
  names.map(name => ({ name, quality: place + 1, ...city })),
).map((city, place) => ({ id: place + 1, ...city }));
