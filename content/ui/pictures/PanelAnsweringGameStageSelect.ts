/** The stages, two per row. */
import { backButton, backdrop, list, ribbon, root, sizeOf } from '../../kit';
import stageItem from '../../prefab/pictures/answeringGameStageSelectItem';
import { energy } from './hearts';

/**
 * Taken from the item's own view, so the grid follows when the item changes its size.
 */
const CELL = sizeOf(stageItem);

/**
 * The list comes first so that the ribbon, the energy and the back button lie in front of it.
 */
export default root([
  backdrop('res/ui/bg/detective_bg.jpg'),
  list('listStage', 900, { cell: CELL, columns: 2, centerX: 0, top: 112, isSpread: true }),
  ribbon('真爱粉考验', { width: 270, centerX: -49, top: 18 }),
  energy,
  backButton({ y: 52 }),
]);
