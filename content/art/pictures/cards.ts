/** The pictures of the card game's cards: the figures before their worlds, the frames and the signs of the elements. */
import { existsSync } from 'node:fs';
import { type Card, cardFigure, cardIcon, cardPicture, cards, type Element, elementIcon } from '../../cards/cards';
import { CARD, frames } from '../../cards/frames';
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { sparkles, sunGlow } from '../scenes/nature';
import { box, down } from '../svg';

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
const lights: Readonly<Record<Element, Tone>> = {
  petals: tones.pink,
  water: tones.sky,
  fire: tones.peach,
  ice: tones.pearl,
  wind: tones.mint,
  light: tones.gold,
  stars: tones.lilac,
  thunder: tones.rose,
};

const width = CARD.width - 2 * CARD.rim + 2;
const height = CARD.height - 2 * CARD.rim + 2;

function picture({ id, element, character }: Card): Picture {
  const taken = `content/taken/res/icon/character/large/${character}.png`;
  const tone = lights[element];
  const draw = () =>
    box(0, 0, width, height, 20, { fill: down(tone.main, tone.light, '#ffffff') }) +
    sunGlow(width / 2, 120, 120) +
    sparkles(id, 14, width, 260);
  return { path: cardPicture(id), width, height, draw, paste: [{ file: taken, x: 22, y: 6, width: 200 }] };
}
const ICON = 96;
const icon = ({ id, element, character }: Card): Picture => ({
  path: cardIcon(id),
  width: ICON,
  height: ICON,
  draw: () =>
    box(2, 2, ICON - 4, ICON - 4, 20, {
      fill: down(lights[element].light, lights[element].main),
      stroke: '#fff',
      'stroke-width': 4,
    }),
  paste: [{ file: `content/taken/heads/r${31 + character}.png`, x: 4, y: 4, width: 88 }].filter(({ file }) =>
    existsSync(file),
  ),
});
const figure = ({ id, character }: Card): Picture => ({
  path: cardFigure(id),
  width: 174,
  height: 249,
  draw: () => '',
  paste: [{ file: `content/taken/res/icon/character/large/${character}.png`, x: 0, y: 0, width: 174 }],
});

export default [
  ...frames,
  ...(Object.keys(signs) as Element[]).map((element) => sticker(elementIcon(element), emoji(signs[element]), 64)),
  ...cards.flatMap((card) => [picture(card), icon(card), figure(card)]),
] satisfies Picture[];
