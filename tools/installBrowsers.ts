/** Installs the browsers in which the tests play the game, as far as they are missing. */
import { needChromium } from './browser';
import { installOthers } from './browsers/otherBrowsers';

needChromium();
installOthers();
