import type { SpriteBase3D } from '../../render/models/SpriteBase3D';

/** The model of the book that some characters have instead of a gem. */
export const MAGIC_BOOK = 'magicbook';
/** The bone that carries the book's effects. */
export const BOOK_BONE = 'magicbook_bip';
const LIGHTS: readonly string[] = ['e_tmzm_magicbook_1', 'e_tmzm_magicbook_star'];

/** Turns off the lights that belong to the book's model, and returns the bone where an effect can replace them. */
export function putOutLights(book: SpriteBase3D) {
  const bone = book.findChild(BOOK_BONE);
  for (const child of bone?.children ?? []) if (LIGHTS.includes(child.name)) child.active = false;
  return bone;
}
