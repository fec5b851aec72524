/** PixiJS, set up for the current machine. Files of the platform import it from here, never directly. */
// This must come first: PixiJS reads `self` and `navigator` while it loads, and Node has neither.
import '#system';
import { DOMAdapter } from 'pixi.js';
import { system } from '#system';

if (system.pixiAdapter) DOMAdapter.set(system.pixiAdapter);

export * from 'pixi.js';

/** The display status that PixiJS gives a container that is to be drawn. */
export const VISIBLE = 7;
