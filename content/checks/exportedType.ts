import { resolve } from 'node:path';
import type { Checker, Type } from 'typescript/sync';

/** The type that a file of the project exports by this name. */
export function exportedType(checker: Checker, file: string, name: string): Type {
  const module = checker.getSymbolOfSourceFile(resolve(file));
  const found = module && checker.getMemberInModuleExports(module, name);
  if (!found) throw new Error(`${file} exports no ${name}`);
  return checker.getDeclaredTypeOfSymbol(found);
}
