import type { Label } from '../../../engine';
import { getServTime } from '../../../helpers/time';
import { addressOf, platform } from '../../../mgrs/login/address';

type Texts = Record<string, string | undefined>;

/** Asks the login server for its greeting in the game, and for the licence that stands on the login screen. */
export function askForTexts(licence: Label): void {
  ask('getWelcomeSpeech', ({ welcomespeech = '' }) => {
    globalThis.WelcomeStr = welcomespeech;
  });
  ask('getPlateNumber', ({ platenumber = '' }) => {
    licence.string = platenumber;
  });
}

function ask(func: string, use: (texts: Texts) => void): void {
  const { Http } = kivra;
  const keys = { platform: platform(), subplat: ChannelId || '', v: getServTime() };
  Http.sendGetRequest(addressOf('Notice', func, keys), ({ result, data }: { result?: unknown; data?: Texts }) => {
    if (result) use(data ?? {});
  });
}
