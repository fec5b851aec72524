/**
 * The pictures of the card game's cards: the figures in front of their worlds, the frames and the signs of the
 * elements.
 */

import { CardType } from '../../../src/tables/cards';
import { type Card, cardFigure, cardIcon, cardPicture, cards, type Element, elementIcon } from '../../cards/cards';
import { CARD, frames } from '../../cards/frames';
import { FACE, FIGURE, faceOf, PHOTO, photoOf, wholeOf } from '../../cards/looks';
import { circle, rays, swirl } from '../../cards/places/particles';
import { backdrop, places, skyOf } from '../../cards/places/places';
import { light, type Space } from '../../cards/places/space';
import { isInAir } from '../../cards/poses';
import { namesOf } from '../../pipeline/namesOf';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { softShadow } from '../motifs';
import { type Picture, pasted } from '../picture';
import { box, clipped, contour, oval } from '../svg';

const signs: Readonly<Record<Element, string>> = {
  petals: 'cherry-blossom',
  water: 'droplet',
  fire: 'fire',
  ice: 'snowflake',
  wind: 'leaf-fluttering-in-wind',
  light: 'sun',
  stars: 'glowing-star',
  thunder: 'high-voltage',
};

const width = CARD.width - 2 * CARD.rim + 2;
const height = CARD.height - 2 * CARD.rim + 2;
const window = box(0, 0, width, height, 20);
/** The height at which distant figures stand. */
const GROUND = 274;

const spaceOf = ({ id }: Card): Space => ({ width, height, ground: GROUND, seed: id });

function picture(card: Card): Picture {
  const { id, rarity, element, world, place, view, pose } = card;
  const rank = CardType[rarity];
  const { glow } = places[world];
  const isFar = view === 'far';
  const middle = isFar ? 122 : 138;
  const scene = () =>
    backdrop(world, place, spaceOf(card)) +
    (rank >= CardType.SSR ? rays(width / 2, middle, 230, glow) : '') +
    light(width / 2, middle, 118 + rank * 4, glow, 0.8) +
    (rank >= CardType.UR ? circle(width / 2, middle - 8, 104, glow) : '') +
    (isFar && !isInAir(pose) ? oval(width / 2, GROUND - 2, 46, 8, softShadow(0.3, 3, '#5d3a8a')) : '');
  const photoWidth = isFar ? (PHOTO.width * GROUND) / PHOTO.height : PHOTO.width;
  return {
    path: cardPicture(id),
    width,
    height,
    draw: () => clipped(window, scene()),
    paste: [{ file: photoOf(card), x: (width - photoWidth) / 2, y: isFar ? 4 : 0, width: photoWidth }],
    cover: () => clipped(window, swirl(element, 3 + 2 * rank, spaceOf(card))),
  };
}

const ICON = 96;
const icon = (card: Card): Picture => {
  const inside = (ICON - FACE) / 2;
  return {
    path: cardIcon(card.id),
    width: ICON,
    height: ICON,
    draw: () =>
      clipped(
        box(2, 2, ICON - 4, ICON - 4, 22),
        skyOf(card.world, card.place, { ...spaceOf(card), width: ICON, height: ICON }),
        light(ICON / 2, ICON / 2, 50, places[card.world].glow, 0.7),
      ),
    paste: [{ file: faceOf(card), x: inside, y: ICON - 4 - FACE, width: FACE }],
    cover: () => box(2.5, 2.5, ICON - 5, ICON - 5, 21, contour('#fff', 5)),
  };
};
const figure = (card: Card) => pasted(cardFigure(card.id), wholeOf(card), FIGURE.width, FIGURE.height);

export default [
  ...frames,
  ...namesOf(signs).map((element) => sticker(elementIcon(element), emoji(signs[element]), 64)),
  ...cards.flatMap((card) => [picture(card), icon(card), figure(card)]),
] satisfies Picture[];
