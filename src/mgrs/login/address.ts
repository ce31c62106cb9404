/** The platform's name goes in as the host gives it. */
const RAW = ['platform', 'plat'];

/** Address of a function of the login server; keys without a value are left out. */
export function addressOf(module: string, func: string, keys: Record<string, unknown>, server = HOST): string {
  const pairs = Object.entries({ module, func, ...keys }).filter(([, value]) => value !== undefined);
  return pairs.reduce((address, [key, value]) => kivra.Http.addParam(address, key, value, !RAW.includes(key)), server);
}

/** Which platform the player comes from. */
export function platform(): string {
  return kivra.SdkMgr.getPLANTFORM();
}
