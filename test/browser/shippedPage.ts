import { afterAll, inject } from 'vitest';
import { GameBrowser } from '../../tools/GameBrowser';

/** A browser for the tests of one file. It shows the page as it is published, but with `playtest`. */
export const browser = await GameBrowser.show(inject('shippedPage'));

afterAll(() => browser.close(), 60_000);
