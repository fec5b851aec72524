import { vbuttonAdBanner } from './vbuttonAdBanner';

/** The button that taps the native banner, in the look of the phone. Its view file has the name of this class. */
export class vbuttonAdBanner1 extends vbuttonAdBanner {}
