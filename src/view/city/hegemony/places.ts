import { i18n } from '../../../helpers/i18n';

const TEXT = { place: 1001571, none: 1001692 };

/** Where somebody stands in the hegemony; 0 is nowhere yet. */
export const placeText = (rank = 0): string => (rank ? i18n(TEXT.place, rank) : i18n(TEXT.none));
