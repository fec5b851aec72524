import { registry } from './registry';

/**
 * Whether the page is a developer's: a test build, or a page whose online parameters say so. Debugging keys work only
 * there.
 */
export const isDeveloper = (): boolean => registry.db.cop.isDebugMode || registry._G.H5_TEST;
