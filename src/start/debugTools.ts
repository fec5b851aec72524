/** Loads the developers' tools of src/debug. The shipped page has none of them. */
import { registerPanels } from '../ui/base/requireModule';

export const debugModules = import.meta.glob<Record<string, unknown>>(
  ['../debug/**/*.ts', '!**/*.test.ts', '!**/testing.ts'],
  { eager: true },
);

registerPanels(debugModules);
