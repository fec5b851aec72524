/**
 * What a panel shows if it is opened without the rest of the game: for its picture, for the test that opens all panels,
 * and for random taps. Each file in `samples` contains the samples of one feature as its default export.
 */
import type { PanelContexts } from '../contracts/panels';
import type { Done } from '../contracts/shared';
import type { Playtest } from './playtest';

/** The SDK draws these itself, above all panels. Each has the name of its node, and only its sample opens it. */
export const SDK_SCREENS = [
  'SdkPrivacy',
  'SdkWebView',
  'SdkPrompt',
  'SdkInterstitial',
  'SdkBanner',
  'SdkDebugger',
  'SdkPicker',
] as const;

type Contexts = PanelContexts & Record<(typeof SDK_SCREENS)[number], undefined>;

/** The name of a panel's class, including those that the game opens only by their class, or of a screen of the SDK. */
export type AnyPanel = keyof Contexts;

/** A panel that needs none of this needs no sample. */
export interface Sample<Name extends AnyPanel = AnyPanel> {
  /** The class is only a base for other panels, although its name does not say so. Nobody opens it. */
  readonly isBase?: true;
  /** Gives the player what the panel expects, such as items or a running level. */
  readonly prepare?: Done;
  readonly context?: Contexts[Name];
  /** Opens a panel that is opened in a special way, instead of using `context`. */
  readonly open?: Done;
  /**
   * For a panel that first plays something: the node that can be tapped once the panel shows everything, or a check for
   * that.
   */
  readonly isComplete?: string | ((playtest: Playtest) => boolean);
  /** Removes what covers the complete panel, before its picture is taken. */
  readonly uncover?: (playtest: Playtest) => void;
}

export type Samples = { readonly [Name in AnyPanel]?: Sample<Name> };

/** A callback that a context needs, but that nobody waits for. */
export const nothing: Done = () => {};
/** A picture for dialogs that show any. */
export const GIFT_PICTURE = 'res/ui/icon/gift.png';
