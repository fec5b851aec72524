import type { Faces } from '../../contracts/faces';
import { registry } from '../registry';

/** The layers of panels; higher ones lie in front. */
export const PANEL_LAYER = { BOTTOM: 0, UI: 1, DIALOG: 2, TIP: 3, FUNCTION: 4, TOP: 5 } as const;
PANEL_LAYER satisfies Faces['PANEL_LAYER'];
registry.PANEL_LAYER = PANEL_LAYER;
