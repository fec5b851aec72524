/** Dresses that the player has painted herself. */
import type { PartId } from '../../src/contracts/rows';
import type { PaintCommand } from '../../src/render/paint/PaintRecorder';
import type { Game } from './Game';

const CANVASES = ['P0_COLOR', 'P0_PRINT', 'P_COLOR', 'P_PRINT', 'PaintMask', 'P_CUT', 'P_TEMP'] as const;
const CLEAN = CANVASES.flatMap((name): PaintCommand[] => [
  ['CC', name, 1500, 1500],
  [name.endsWith('COLOR') ? 'RW' : 'RB', name],
]);

/** Makes a dress of each of the first cuts, in a colour and with a print of its own, and puts on the first one. */
export function paintDresses(game: Game, count = 1): PartId[] {
  const { mgrDIY, mgrPart, db } = game.registry;
  const colors = Object.values(db.get_paint_color_db_map());
  const prints = Object.values(db.get_paint_print_db_map());
  const garments = Object.values(db.get_make_clothes_model_db_map()).slice(0, count);
  for (const [i, { id, itemId }] of garments.entries()) {
    const steps: PaintCommand[] = [
      ...CLEAN,
      ['RW', 'PaintMask'],
      [
        'DG',
        0.2,
        'PaintMask',
        0,
        0,
        1,
        'P_COLOR',
        'P0_COLOR',
        colors[i]!.id,
        'paintLayer1Texture',
        true,
        true,
        true,
        false,
      ],
      ['RB', 'PaintMask'],
      [
        'DG',
        1,
        'PaintMask',
        50,
        50,
        3,
        'P_PRINT',
        'P0_PRINT',
        prints[i]!.id,
        'paintLayer2Texture',
        true,
        true,
        true,
        true,
      ],
    ];
    mgrDIY.cacheDiy(itemId, steps, undefined, id);
    mgrDIY.saveDiy(itemId);
  }
  mgrPart.setWearPart(garments[0]!.itemId);
  game.run(3);
  return garments.map(({ itemId }) => itemId);
}
