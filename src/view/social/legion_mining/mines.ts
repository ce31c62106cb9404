import type { AllianceOreWar } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import { countText } from '../../../../content/rules/terms';
import type { AllimineRow } from '../../../../content/tables/social/legion.rows';
import { i18n } from '../../../helpers/i18n';
import { setAlertName } from '../../../helpers/texts/markup';
import { Config } from '../../../tables/config';

/** A city of the ore war, as it is now. */
export interface Mine extends AllimineRow {
  cityData?: Partial<AllianceOreWar.OreCity>;
  /** What the player can fetch, in the city where it is. */
  reward?: AllianceOreWar.Profit;
}

/** Nobody leads more. */
export const ALL_TROOPS = 100;
/** Who holds a city. */
export const Power = { others: 1, own: 2, truce: 3 } as const;
/** Pennants of cities that bring more, by how much. */
export const PENNANTS: Record<number, { frame: string; text: string } | undefined> = {
  2: { frame: 'pennant', text: '双倍' },
  3: { frame: 'pennant-triple', text: '三倍' },
};

const TEXT = { fetch: 1002406, sure: 1001867 };

export const oreWar = () => kivra.NewStore.getData('MsgOreCityInfo');

/** What the player can fetch, wherever it is. */
export const ownProfit = (): number => oreWar().roleData?.[0]?.getGlod ?? 0;

/** All cities, in the order of their table. */
export function mines(): Mine[] {
  const { list = [], cityId, roleData } = oreWar();
  return Object.values(Config('allimine') ?? {}).map(row => ({
    ...row,
    cityData: list.find(({ id }) => id === row.id),
    reward: row.id === cityId ? (roleData?.[0] ?? { getGlod: 0 }) : undefined,
  }));
}

/** Asks whether to fetch what has been dug. */
export function offerProfit(): void {
  kivra.ViewMgr.showAlert({
    describe: i18n(TEXT.fetch, setAlertName(CURRENCY.gold) + countText(ownProfit())),
    sureText: i18n(TEXT.sure),
    sureCallback: () => {
      kivra.Net.request(Proto_MAP.AllianceOreWar.MsgGetProfitReq);
      kivra.Net.request(Proto_MAP.AllianceOreWar.MsgOreCityInfoReq);
    },
  });
}
