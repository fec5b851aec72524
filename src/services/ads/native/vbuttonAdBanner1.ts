import { vbuttonAdBanner } from './vbuttonAdBanner';

/** The button that taps the native banner, in the look of the phone. */
export class vbuttonAdBanner1 extends vbuttonAdBanner {}
