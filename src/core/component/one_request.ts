import type { Descriptor, Replies, Sent } from '../../../content/made/messages';
import type { Listening } from './listening';

/**
 * Sends requests of a screen one at a time: until one of these replies has come, taps in haste ask for nothing more.
 */
export function oneRequest(view: Listening, ...replies: (keyof Replies)[]) {
  let isOut = false;
  for (const reply of [...replies, 'MsgError']) {
    view.addStateLister(() => {
      isOut = false;
    }, reply);
  }
  return <M>(request: Descriptor<M>, fields: Sent<NoInfer<M>>): void => {
    if (isOut) return;
    isOut = true;
    kivra.Net.request(request, fields);
  };
}
