import type { ValueOf } from '../../tables/types';

/** How a panel treats the panel below it in the same layer. */
export const PANEL_STYLE = {
  /** It hides no panel, and no panel hides it. */
  overlay: 0,
  /** It hides the panel below, unless that one is an overlay. */
  fullScreen: 1,
  /** It hides the panel below only if that one is a popup too. */
  popup: 2,
} as const;
export type PanelStyle = ValueOf<typeof PANEL_STYLE>;
