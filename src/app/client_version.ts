import { i18n } from '../helpers/i18n';
import { getServTime } from '../helpers/time';
import { miniGameHost, nativeBridge } from '../lib/host';
import { Config } from '../tables/config';

const NEW_VERSION = 1002235;
/** Mini-game platforms update their games themselves. */
const SELF_UPDATING = ['wx', 'qq', 'qg'];

interface VersionReply {
  result?: unknown;
  client?: string;
}

/** An old client in front of a new server has to be loaded again. */
export function checkClientVersion(): void {
  const version = globalThis.CVER;
  const host = globalThis as unknown as Record<string, unknown>;
  if (!version || SELF_UPDATING.some(name => host[name]) || !Config('i18n')) return;
  const { Http } = kivra;
  const address = Http.addParamWithData(HOST, {
    module: 'Version',
    func: 'getVersion',
    plat: globalThis.gparam?.platform || PLANTFORM || 'MONO',
    client: 1,
    testver: TestVer || '0',
    minigame: gameVersion(),
    v: getServTime(),
  });
  Http.sendGetRequest(address, (reply: VersionReply) => {
    console.log(JSON.stringify(reply));
    if (!reply.result || !reply.client || reply.client === version) return;
    kivra.ViewMgr.showAlert({
      describe: i18n(NEW_VERSION),
      oneButton: true,
      showBackBtn: false,
      showCloseBtn: false,
      sureCallback: () => location.reload(),
    });
  });
}

/** What the shell or the mini-game platform says it runs. */
function gameVersion(): unknown {
  if (nativeBridge()) return String(kivra.SdkMgr.callNativeMethod('getGameVersion') ?? 0);
  return globalThis.VornConfig?.REMOTE_GAME_VER ?? !!miniGameHost();
}
