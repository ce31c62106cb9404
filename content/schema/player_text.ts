import { visible } from './names';

/** Markup that players may use: colours, a thin outline, and the invitation to a banquet. */
const MARKUP =
  /<(?:(?:(color)\s*=\s*#?\w+|(outline) width=[1-3] color=#?\w+|(on) click='shareBanquet')|\/(color|outline|on))>|</gi;

/**
 * Makes what another player wrote safe to stand in markup: the tags that players may use keep their meaning and end
 * with the text, all others are shown as they were typed. What nobody sees is left out. Done twice it changes nothing more.
 */
export function playerText(text: string, canInvite = false): string {
  const open: string[] = [];
  const safe = visible(text.replace(/\s+/g, ' ')).replace(MARKUP, (tag, color, outline, link, closes) => {
    const opens = color ?? outline ?? (canInvite ? link : undefined);
    if (opens) open.push(opens.toLowerCase());
    else if (!closes || open.at(-1) !== closes.toLowerCase()) return `&lt;${tag.slice(1)}`;
    else open.pop();
    return tag;
  });
  return (
    safe +
    open
      .reverse()
      .map(tag => `</${tag}>`)
      .join('')
  );
}
