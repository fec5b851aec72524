import type { Game } from './Game';
import { findOpen, shownBelow } from './onScreen';

/** Somebody may be this much wider or narrower than in her picture. */
const TOLERANCE = 1.15;
/** People, clothes and prizes. What decorates a screen may be stretched. */
const IS_SOMETHING = /^res\/icon\w*\/\w+\//;

/** The pictures on this screen that show somebody or something much too wide or too narrow. */
export function squashedPictures(game: Game, name: string): string[] {
  const panel = findOpen(game, name);
  if (!panel) return [];
  return shownBelow(panel.resNode).flatMap(({ name: node, texture, width, height }) => {
    if (!texture?.url || !IS_SOMETHING.test(texture.url)) return [];
    const change = (width * texture.height) / (height * texture.width);
    return change > TOLERANCE || change < 1 / TOLERANCE ? `${node}: ${texture.url}` : [];
  });
}
