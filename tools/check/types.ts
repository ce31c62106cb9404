import { nameOf, type Syntax } from './syntax';

/** The interfaces and other types that modules declare, by their names. */
export function readTypes(modules: readonly Syntax[]): Map<string, Syntax> {
  const types = new Map<string, Syntax>();
  for (const statement of modules.flatMap(({ body }) => body as Syntax[])) {
    const type = (statement.declaration ?? statement) as Syntax;
    if (type.type === 'TSInterfaceDeclaration') types.set(nameOf(type.id), type);
    if (type.type === 'TSTypeAliasDeclaration') types.set(nameOf(type.id), type.typeAnnotation as Syntax);
  }
  return types;
}

/** The members of an interface, or of a record that stands in place of one. */
export function membersOf(type: Syntax): { name: string; type: Syntax; optional: boolean }[] {
  const members = (type.members ?? (type.body as Syntax).body) as Syntax[];
  return members.map(({ key, typeAnnotation, optional }) => ({
    name: nameOf(key),
    type: (typeAnnotation as { typeAnnotation: Syntax }).typeAnnotation,
    optional: !!optional,
  }));
}

/** What stands between the angle brackets. */
export const parametersOf = ({ typeArguments }: Syntax): Syntax[] =>
  (typeArguments as { params: Syntax[] } | null)?.params ?? [];
