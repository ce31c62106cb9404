import { i18n } from '../../../helpers/i18n';
import { lastStage } from '../../../helpers/ways/stages';
import type { BattleReport } from '../../../mgrs/battle/report';
import { Config } from '../../../tables/config';

/** What the plate over a battle says: its kind, and where or against whom it is fought. */
interface Title {
  kind?: string;
  place?: string;
}

const STAGE = 1001023;
const DAILY_DUNGEON = 1001245;
const INTERCEPTION = 1001495;
const STRONGEST = 1002876;
const HEGEMONY = 1003023;
/** Its button has the name. */
const ENDLESS_TRIAL = 1150;

const inBrackets = (text: string) => `(${text})`;
const against = (id: number) => () => ({ kind: i18n(id, ProName) });
const kindAndName = (id: number) => () => ({ kind: i18n(id), place: ProName });
const kindAndBrackets = (id: number) => () => ({ kind: i18n(id, ProName), place: inBrackets(ProName) });
const hegemony = ({ otherGroup, isHistory }: BattleReport) => ({
  kind: i18n(HEGEMONY),
  place: isHistory ? otherGroup?.find(({ owner }) => owner)?.name : ProName,
});

/** By battle type; those that are missing have no title. */
const titles: Record<number, (report: BattleReport) => Title> = {
  1: nextStage,
  2: kindAndBrackets(1001470),
  3: against(1001217),
  ...Object.fromEntries([4, 5, 6, 7, 8, 9].map(type => [type, kindAndName(DAILY_DUNGEON)])),
  10: kindAndName(1001270),
  11: kindAndBrackets(1001285),
  12: kindAndBrackets(1001302),
  13: against(1001473),
  14: against(1001328),
  15: against(1001386),
  16: against(1001472),
  17: against(1001457),
  18: against(1001432),
  19: kindAndBrackets(INTERCEPTION),
  20: kindAndBrackets(INTERCEPTION),
  21: against(1001490),
  22: against(1002158),
  27: () => ({ place: ProName }),
  28: () => ({ kind: Config('buttonsort')?.[ENDLESS_TRIAL]?.name }),
  29: () => ({ place: i18n(STRONGEST) }),
  30: () => ({ place: i18n(STRONGEST) }),
  31: hegemony,
  32: hegemony,
};

function nextStage(): Title {
  const stage = lastStage() + 1;
  return { place: `${Config('mainpass')?.[stage]?.name ?? ''}${inBrackets(i18n(STAGE, stage))}` };
}

/** The title of a battle. Whoever started it may have chosen another one. */
export function titleOf(report: BattleReport): Title {
  if (BattleCustomType) return { kind: i18n(BattleCustomType, ProName) };
  return titles[report.type]?.(report) ?? {};
}
