/** The two portraits of a princess: a round one, and a card on which she stands. Both show her colour and her motif. */
import { softShadow } from '../art/motifs';
import { at, boxPath, clipped, contour, disc, filled, group, path, round, times } from '../art/svg';
import { drawPortrait, person, type Recipe } from '../people/person';
import { drawAtRest } from '../skeletons/atRest';
import { within } from './outline';
import { colorOf, emblemOf, type Princess } from './princesses';

export const HEAD = 124;
export const CARD = { width: 156, height: 178 };

/**
 * The looks are spread last, so a princess with her own `wears` would lose the tiara instead of
 * adding to it.
 */
const recipeOf = ({ looks }: Princess): Recipe => ({ kind: 'girl', wears: ['tiara'], ...looks });

/** The princess's colour, with her motif shimmering in it. */
function ground(princess: Princess, width: number, height: number): string {
  // Stepping by 5 through 12 columns visits each column once (0, 5, 10, 3, 8 and so on), so the
  // motifs look scattered, yet every drawing comes out the same. Dividing by 11 lets the columns
  // reach both side edges.
  const { light, main, deep } = colorOf(princess);
  return (
    filled(width, height, round(['#fff', light, main, deep], 0.5, 0.4, 0.85)) +
    times(12, (index) =>
      at(
        ((index * 5) % 12) * (width / 11),
        (index + 0.3) * (height / 12),
        0.2,
        index * 25,
        group({ opacity: 0.55 }, princess.motif()),
      ),
    )
  );
}

/**
 * The discs of 57, 54 and 50 leave a white and a coloured ring around the ground. Only the ground
 * is clipped to the inner disc; the portrait and the emblem may reach over the rings.
 */
export function head(princess: Princess): string {
  const { main, line } = colorOf(princess);
  const middle = HEAD / 2;
  return (
    disc(middle, middle + 4, 56, softShadow(0.3, 2.5)) +
    disc(middle, middle, 57, { fill: '#fff' }) +
    disc(middle, middle, 54, { fill: main, stroke: line, 'stroke-width': 2 }) +
    clipped(disc(middle, middle, 50), ground(princess, HEAD, HEAD)) +
    at(middle, middle + 8, 1.18, 0, drawPortrait(recipeOf(princess), 'glad')) +
    at(HEAD - 24, HEAD - 24, 0.4, 0, emblemOf(princess)())
  );
}

/**
 * The figure is placed at 178 + 82 = 260, below the card, and the frame cuts off what sticks out.
 * The wider contour goes first, so it shows on both sides of the narrower one. The emblem is
 * outside the clipping and may cover the border.
 */
export function card(princess: Princess): string {
  const { width, height } = CARD;
  const { main, line } = colorOf(princess);
  const frame = boxPath(2, 2, width - 4, height - 4, 20);
  return (
    within(
      frame,
      ground(princess, width, height),
      at(width / 2, height + 82, 0.84, 0, drawAtRest(person(recipeOf(princess)))),
    ) +
    path(frame, contour(line, 5)) +
    path(frame, contour(main, 3)) +
    at(width - 27, height - 30, 0.5, 0, emblemOf(princess)())
  );
}
