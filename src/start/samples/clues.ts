/*
 * Opens the search and line games at fixed stages; the role result shows a wrong pick, 1 instead
 * of 3.
 */
import { nothing, type Samples } from '../Sample';

export default {
  PanelGameFind: { context: { mapId: 0, stageId: 0 } },
  PanelGameFindRoleResult: { context: { selectedRoleId: 1, findRoleId: 3 } },
  PanelGameFindRoleSelect: { context: { stageId: 1 } },
  PanelGameLineError: { context: { ids: [1, 2, 3], callback: nothing } },
  PanelGameLineSelect: { context: { roleKeys: [4, 5, 6] } },
} satisfies Samples;
