import type { Tables } from '../../../content/tables/rows';

/** A column with rewards, as in 'drill.reward'. */
type Column = { [Table in keyof Tables]: `${Table}.${keyof Tables[Table] & string}` }[keyof Tables];

/**
 * Says what players get by a feature: things, lists that name them, and columns with rewards. The function leads there;
 * `null` where none does, or nobody goes there for it again. Items name these ways: `tools/sources/` reads them here in
 * the text, and the check finds what is given and not said.
 */
export function gives(_button: number | null, ..._gifts: (number | Column | readonly unknown[])[]): void {}
