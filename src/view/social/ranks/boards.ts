import type { Common } from '../../../../content/made/messages';
import { getLvName, setTitleName } from '../../../helpers/texts/colors';
import { lastStage } from '../../../helpers/ways/stages';
import type { podium } from '../../../kit/people/podium';

type Entry = Common.RankEntry;

/** One of the rankings, and how it tells what it ranks. */
interface Board {
  /** Rows of `i18n`. */
  name: number;
  value: number;
  season: podium['season'];
  ask(): void;
  entries(): readonly Entry[] | undefined;
  tell(entry: Entry): string;
  /** The player's own, who may have no place. */
  own(): string;
}

const first = ({ rankValue = [] }: Entry) => rankValue[0];

const ranked = (type: number): Pick<Board, 'ask' | 'entries'> => ({
  ask: () => kivra.Net.request(Proto_MAP.RankList.MsgGetRankListReq, { type }),
  entries: () => kivra.NewStore.getData('rankInfo')[type],
});

export const BOARDS: readonly Board[] = [
  {
    name: 1002081,
    value: 1001553,
    season: 'spring',
    ...ranked(10),
    tell: entry => getLvName(first(entry)),
    own: () => getLvName(kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0),
  },
  {
    name: 1002082,
    value: 1002078,
    season: 'autumn',
    ...ranked(11),
    tell: entry => String(first(entry)),
    own: () => String(lastStage()),
  },
  {
    name: 1002083,
    value: 1002079,
    season: 'snow',
    ...ranked(104),
    tell: entry => String(first(entry)),
    own: () => String(kivra.DataMgr.getDataInst('Role').getRoleData()?.riselv ?? 0),
  },
  {
    name: 1002084,
    value: 1002080,
    season: 'dusk',
    ask: () => kivra.Net.request(Proto_MAP.Arena.MsgRankListReq, { type: 1 }),
    entries: () => kivra.NewStore.getData('arenaRankInfo').list,
    tell: ({ point }) => setTitleName(point),
    own: () => setTitleName(kivra.NewStore.getData('arenaInfo').point),
  },
];
