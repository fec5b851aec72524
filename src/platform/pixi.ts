/** PixiJS, set up for the machine it runs on. Files of this layer import it from here, never by itself. */
// First of all: PixiJS reads `self` and `navigator` while it loads, and Node has none of its own.
import '#system';
import { DOMAdapter } from 'pixi.js';
import { system } from '#system';

if (system.pixiAdapter) DOMAdapter.set(system.pixiAdapter);

export * from 'pixi.js';

/** The display status that PixiJS gives a container that is to be drawn. */
export const VISIBLE = 7;
