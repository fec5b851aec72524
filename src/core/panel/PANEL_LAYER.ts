import type { ValueOf } from '../../tables/types';

/** The layers of panels; higher ones are in front. */
export const PANEL_LAYER = { BOTTOM: 0, UI: 1, DIALOG: 2, TIP: 3, FUNCTION: 4, TOP: 5 } as const;
export type PanelLayer = ValueOf<typeof PANEL_LAYER>;
