import type { WorldOptions } from './create_world';

/** Names or addresses with commas between. */
const listed = (text = '') => text.split(',').flatMap(entry => entry.trim() || []);

/** What the variables of a process say about the world that it is to start. */
export function settingsIn({ PORT, HOST, PASSWORDS, PROXY, PURCHASES, TESTERS }: NodeJS.ProcessEnv) {
  return {
    port: Number(PORT || 8080),
    host: HOST || undefined,
    passwords: PASSWORDS === 'on' || PASSWORDS === 'off' ? PASSWORDS : undefined,
    proxies: listed(PROXY),
    testers: listed(TESTERS),
    freePurchases: PURCHASES !== 'off',
  } satisfies WorldOptions;
}

/** What whoever starts the world should add, if anything. */
export function missingIn({ passwords, proxies }: ReturnType<typeof settingsIn>): string | undefined {
  if (passwords !== 'on' || proxies.length) return undefined;
  return (
    'If players come through a proxy, name its address (PROXY=127.0.0.1) and have it send X-Forwarded-For: without that, ' +
    'whoever guesses passwords cannot be told from the others, and holds up their logins.'
  );
}
