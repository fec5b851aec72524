import { registry } from './registry';

/** Whether the page is a developer's: a test build, or one whose online parameters say so. Only there debugging keys work. */
export const isDeveloper = (): boolean => registry.db.cop.isDebugMode || registry._G.H5_TEST;
