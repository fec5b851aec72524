/**
 * What a panel shows when it is opened without the game round it: for its picture, for the test that opens all panels,
 * and for wild taps. Each file in `samples` holds those of one feature as its default export.
 */
import type { PanelContexts } from '../contracts/panels';
import type { Done } from '../contracts/shared';
import type { Playtest } from './playtest';

/** The SDK draws these by itself, above all panels. Each goes by the name of its node, and only its sample opens it. */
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

/** The name of a panel's class, also of one that the game opens by its class only, or of a screen of the SDK. */
export type AnyPanel = keyof Contexts;

/** A panel that needs none of this needs no sample. */
export interface Sample<Name extends AnyPanel = AnyPanel> {
  /** The class only serves other panels as their base, though its name does not say so. Nobody opens it. */
  readonly isBase?: true;
  /** Gives the player what the panel takes for granted, such as items or a running level. */
  readonly prepare?: Done;
  readonly context?: Contexts[Name];
  /** Opens a panel that has a way of its own, in place of `context`. */
  readonly open?: Done;
  /** Tells when a panel that plays something first shows all that it has. */
  readonly isComplete?: (playtest: Playtest) => boolean;
  /** Clears away what covers the complete panel, before its picture is taken. */
  readonly uncover?: (playtest: Playtest) => void;
}

export type Samples = { readonly [Name in AnyPanel]?: Sample<Name> };

/** A callback that a context asks for, and that nobody waits for. */
export const nothing: Done = () => {};
/** A picture for dialogs that show any. */
export const GIFT_PICTURE = 'res/ui/icon/gift.png';
