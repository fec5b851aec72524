/** The pictures with which the game shows what the doll can wear. */
import { bareParts } from '../models/wardrobe/nothing';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { itemRow, type Wear } from '../models/wardrobe/wear';
import { drawingOf, isDrawn } from './drawn';
import { isMakeup, pieceOfFace } from './makeup';
import { placeOf } from './onHer';
import { SIZE } from './rounded';
import { type Seen, seenAlone, seenOnHer } from './seen';

export const pictureOf = (wear: Wear) => `content/taken/${itemRow(wear).icon}`;

/** The parts that have a picture: all except those that show nothing. */
export const photographed = wardrobe.filter((wear) => !bareParts.includes(wear));

/** A drawing, the doll who wears the part, or the part itself. */
function seenIn(wear: Wear): Seen {
  if (isMakeup(wear)) return { files: [], look: pieceOfFace(wear) };
  const { id, look } = wear;
  if (look && isDrawn(look.piece)) return { files: [], look: drawingOf(look.piece, look.color, SIZE) };
  const place = placeOf(wear);
  return place ? seenOnHer([...place.with, id]) : { ...seenAlone(wear), hidden: seenOnHer([id]).files };
}
export const partLooks = photographed.map((wear) => ({ id: wear.id, picture: pictureOf(wear), seen: seenIn(wear) }));
