/** The brushes: 1, 3 and 4 spray, print and cut cloth; 10 to 15 are for the doll's face, the rest for skincare. */
import type { BrushRow } from '../../src/tables/looks';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { tools } from '../skincare/tools';

const stamp = (name: string) => `res/paint/paint_brush/${name}.png`;
const icon = (name: string) => `res/icon/brush/${name}.png`;

/** Where the tip of a brush, and that of a lipstick, is in its icon. */
const BRUSH_TIP = [73, 20] as const;
const LIPSTICK_TIP = [48, 15] as const;
/** How far a brush is from the finger, so that the finger does not cover what it paints. */
const HELD = [-30, -80] as const;
/** A skincare tool is held by its middle, which is slightly beside the finger. */
const TOOL_HELD = [-14, -24] as const;

const rows: readonly BrushRow[] = [
  { id: 1, resPath: stamp('brush01'), icon: icon('spray') },
  { id: 3, resPath: stamp('brush01'), icon: icon('spray') },
  { id: 4, resPath: stamp('brush02'), icon: icon('spray') },
  // The id of a face brush is 10 plus the part type that it paints.
  { id: 10, resPath: stamp('face_fine'), icon: icon('brows'), holdOffset: HELD, anchor: BRUSH_TIP },
  { id: 11, resPath: stamp('face_small'), icon: icon('lashes'), holdOffset: HELD, anchor: BRUSH_TIP },
  { id: 12, resPath: stamp('face_small'), icon: icon('shadow'), holdOffset: HELD, anchor: BRUSH_TIP },
  { id: 14, resPath: stamp('face_large'), icon: icon('blush'), holdOffset: HELD, anchor: BRUSH_TIP },
  { id: 15, resPath: stamp('face_fine'), icon: icon('lipstick'), holdOffset: HELD, anchor: LIPSTICK_TIP },
  ...tools.map((tool) => ({
    id: tool.id,
    resPath: tool.stamp,
    icon: tool.icon,
    holdOffset: TOOL_HELD,
    anchor: tool.tip,
  })),
];

export default byId(rows) satisfies TableContent<'brush_db'>;
