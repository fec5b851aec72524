/** Loads the developers' tools of src/debug. */
import { registerPanels } from '../ui/base/requireModule';

registerPanels(
  import.meta.glob<Record<string, unknown>>(['../debug/**/*.ts', '!**/*.test.ts', '!**/testing.ts'], { eager: true }),
);
