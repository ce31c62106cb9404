import type { Descriptor, Replies } from '../../../content/made/messages';
import { samples } from './samples';

/** Opens a view with its sample, as if the game had come that far. */
export function openView(name: string): void {
  const { data, messages = {}, opened } = samples[name] ?? {};
  tellAll(messages);
  kivra.ViewMgr.showUI(name, opened as (() => void) | undefined, 0, data);
}

/** Delivers messages as the server's. */
export function tellAll(messages: Partial<Replies>): void {
  for (const [message, body] of Object.entries(messages)) tell(message, body);
}

function tell(name: string, body: object): void {
  const models = Object.values(Proto_MAP) as Record<string, Descriptor | undefined>[];
  const descriptor = models.map(messages => messages[name]).find(Boolean);
  if (!descriptor) throw new Error(`no message "${name}"`);
  kivra.NewStore.dispatchData(descriptor.id, { ...body });
}
