/**
 * Finds out what the columns of the tables refer to. The compiler reads it from the row types, so there is no second
 * list.
 */
import { resolve } from 'node:path';
import { type Checker, isIntersectionType, isUnionType, type Type } from 'typescript/sync';
import { askCompiler } from '../../tools/askCompiler';
import { exportedType } from './exportedType';

/**
 * A table or a kind of file ('file:picture'); for lists and records the same by member, with '*' for all unnamed ones.
 */
type Links = string | { readonly [member: string]: Links | undefined };

const TABLES = 'src/tables/registry.ts';

/** By table: `drop_db` gives { items: { '*': { id: 'item_db' } }, switchId: 'switch_db', id: 'drop_db' }. */
export function readLinks(): Readonly<Record<string, Links | undefined>> {
  // Checking the whole project would take three times as long.
  const program = { rootFiles: [resolve(TABLES)], compilerOptions: { strict: true, types: [] } };
  const links = askCompiler({ createPrograms: [program] }, ({ checker }) =>
    linksOf(checker, exportedType(checker, TABLES, 'Rows'), new Map()),
  );
  if (typeof links !== 'object') throw new Error(`The rows in ${TABLES} refer to nothing`);
  return links;
}

/** Calls `found` for every id and path in a value. */
export function follow(
  value: unknown,
  links: Links,
  found: (target: string, id: unknown, path: readonly string[]) => void,
  path: readonly string[] = [],
): void {
  // Some columns contain "true" if nothing has to be named.
  if (value === null || value === undefined || value === '' || value === 'true') return;
  if (typeof links === 'string') found(links, value, path);
  else {
    for (const [name, member] of Object.entries(value)) {
      const link = name in links ? links[name] : links['*'];
      if (link) follow(member, link, found, [...path, name]);
    }
  }
}

type Known = Map<Type['id'], Links | undefined>;

function linksOf(checker: Checker, type: Type, known: Known): Links | undefined {
  if (!known.has(type.id)) {
    known.set(type.id, undefined); // while it is being examined: a type may contain itself
    known.set(type.id, findLinks(checker, type, known));
  }
  return known.get(type.id);
}

function findLinks(checker: Checker, type: Type, known: Known): Links | undefined {
  const link = isIntersectionType(type) && checker.getTypeOfPropertyOfType(type, '_to');
  if (link) {
    const targets = isUnionType(link) ? link.getTypes() : [link];
    return targets.map((target) => (target as { value?: string }).value).find(Boolean);
  }
  if (isUnionType(type)) {
    const kinds = type.getTypes().map((kind) => linksOf(checker, kind, known));
    return kinds.find((kind) => typeof kind === 'string') ?? filled(Object.assign({}, ...kinds));
  }
  const members: Record<string, Links | undefined> = {};
  const isTuple = checker.isTupleType(type);
  if (!isTuple) {
    for (const { valueType } of checker.getIndexInfosOfType(type)) members['*'] = linksOf(checker, valueType, known);
  }
  if (!checker.isArrayType(type)) {
    for (const property of checker.getPropertiesOfType(type)) {
      if (isTuple && !/^\d+$/.test(property.name)) continue;
      const propertyType = checker.getTypeOfSymbol(property);
      if (propertyType) members[property.name] = linksOf(checker, propertyType, known);
    }
  }
  return filled(members);
}

function filled(members: Record<string, Links | undefined>): Links | undefined {
  // A member without links is only included if it would otherwise count as an unnamed one.
  const links = Object.entries(members).filter(([, target]) => target || members['*']);
  return links.some(([, target]) => target) ? Object.fromEntries(links) : undefined;
}
