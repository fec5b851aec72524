/** What the game calls of the developers' tools does nothing in a page without them. The tools take these places. */
import { partly } from '../core/partly';
import { registry } from '../core/registry';

registry.KeyboardDebugTool = { remove() {} };
registry.DebugKeyDown = { onKeyDown() {} };
registry.DebugList = partly({ openList() {} });
registry.GameRemoteRouter = partly({ create() {}, instance: null });
