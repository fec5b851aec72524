/** Loads the developers' tools of src/debug. */
import { type Exports, registerPanels } from '../ui/base/requireModule';

registerPanels(import.meta.glob<Exports>(['../debug/**/*.ts', '!../debug/**/{*.test,testing}.ts'], { eager: true }));
