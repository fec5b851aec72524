/** How a poster is drawn: a place, the people and things there, and a title over their feet. */

import { letters, words } from '../art/letters';
import { bow, flower, heart, shaded, star, star4 } from '../art/motifs';
import type { Picture } from '../art/picture';
import { at, blur, box, clipped, contour, disc, down, group, moved, oval, path, round, times } from '../art/svg';
import type { World } from '../cards/cards';
import { backdrop } from '../cards/places/places';
import type { Space } from '../cards/places/space';
import { type Backdrop, type Paper, room } from '../houses/rooms';
import type { ThemeName } from '../houses/themes';
import { type ToneName, tones } from '../kit/theme/color';
import { screen } from '../kit/theme/metrics';
import { dice } from '../models/shape/numbers';
import type { Cast } from './cast';

export const POSTER = { width: 500, height: 680 };
/** The frame leaves room at the top, so that a head may look out. */
const FRAME = { x: 10, y: 44, width: 480, height: 626, corner: 36 };
const MIDDLE = POSTER.width / 2;

type MotifName = keyof typeof motifs;
export interface Poster {
  readonly title: string;
  /** Says what the player can do there, in at most 15 characters. */
  readonly line?: string;
  readonly tone: ToneName;
  readonly place: Cast;
  /** Later ones are in front of earlier ones. */
  readonly cast: readonly Cast[];
  /** The things that fly through the air. */
  readonly air?: MotifName;
  /** A word on a ribbon in the top corner. */
  readonly news?: string;
  /** Where the heads start, for the cards of activities, which show only the part around the heads. */
  readonly heads?: number;
}

const white = { fill: '#fff' };
const motifs = {
  hearts: (size: number) => heart(0, 0, size, white),
  stars: (size: number) => star(0, 0, size, white),
  sparks: (size: number) => star4(0, 0, size * 1.3),
  flowers: (size: number) => flower(0, 0, size * 1.3),
  bubbles: (size: number) =>
    disc(0, 0, size / 2, { fill: '#fff', 'fill-opacity': 0.25, stroke: '#fff', 'stroke-width': 2 }) +
    oval(-size / 6, -size / 6, size / 9, size / 12, white),
  snow: (size: number) => disc(0, 0, size / 3.4, white),
  petals: (size: number) =>
    path('M0,-40 C30,-20 26,24 0,40 C-26,24 -30,-20 0,-40Z', {
      transform: `scale(${size / 90})`,
      fill: '#ffd3e4',
      stroke: '#fff',
      'stroke-width': 6,
    }),
};

// The places. Each fills the frame from its top left corner.

/** A backdrop of the game's own screens. `top` is the height in it where the poster starts. */
export const scene =
  (draw: () => string, zoom = 0.66, top = 150): Cast =>
  () =>
    at(FRAME.width / 2 - (screen.maxWidth / 2) * zoom, -top * zoom, zoom, 0, draw());
/** A world of the cards, in one of its six looks. */
export const world =
  (name: World, look: number): Cast =>
  () => {
    const space: Space = { width: FRAME.width, height: FRAME.height, ground: 470, seed: look + name.length };
    return backdrop(name, look, space);
  };
/** A place of the puzzles. */
export const outdoors =
  (draw: Backdrop, ground: number): Cast =>
  () =>
    draw(FRAME.width, FRAME.height, ground);
/** A room with wallpaper and a wooden floor. */
export const indoors =
  (theme: ThemeName, paper: Paper): Cast =>
  () =>
    room(theme, paper)(FRAME.width, FRAME.height, 430);

function drifting(motif: MotifName, seed: number): string {
  const roll = dice(seed * 17 + 5);
  return times(16, (index) => {
    // They stay at the sides, away from the face.
    const aside = 30 + roll() * 120;
    const x = index % 2 ? aside : FRAME.width - aside;
    return at(
      x,
      30 + roll() * 420,
      1,
      roll() * 60 - 30,
      group({ opacity: 0.5 + roll() * 0.5 }, motifs[motif](12 + roll() * 18)),
    );
  });
}

function titleOf({ title, line, tone }: Poster): string {
  const size = Math.min(88, 420 / title.length);
  const name = letters(title, MIDDLE, 586, size, tones[tone]);
  if (!line) return name;
  const width = line.length * 25 + 44;
  return (
    name +
    box(MIDDLE - width / 2, 612, width, 44, 22, { fill: '#fff', opacity: 0.94 }) +
    words(line, MIDDLE, 643, 25, tones[tone].line, 'middle')
  );
}
/** A ribbon across the top left corner. */
const newsOf = (news: string, tone: ToneName) =>
  at(
    74,
    104,
    1,
    -38,
    path('M-104,-21 H104 L92,0 L104,21 H-104 L-92,0Z', {
      fill: shaded(tones[tone]),
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    letters(news, 0, 11, 31, tones[tone]),
  );

function draw(poster: Poster): string {
  const { tone, place, cast, air = 'sparks', news, title } = poster;
  const { x, y, width, height, corner } = FRAME;
  const { light, main, deep } = tones[tone];
  const inside = (look = {}) => box(x, y, width, height, corner, look);
  /** The frame and everything above it. */
  const open = path(
    `M${x},0 H${x + width} V${y + height - corner} a${corner},${corner} 0 0 1 ${-corner},${corner} ` +
      `H${x + corner} a${corner},${corner} 0 0 1 ${-corner},${-corner}Z`,
  );
  const rim = inside(contour('#fff', 13)) + inside(contour(main, 4));
  const seed = title.charCodeAt(0) + title.charCodeAt(1);
  return (
    clipped(
      inside(),
      moved(x, y, place()),
      disc(MIDDLE, 310, 270, { fill: round(['#fff/.75', '#fff/.3', '#fff/0']) }),
      moved(x, y, drifting(air, seed)),
    ) +
    rim +
    clipped(open, ...cast.map((member) => member())) +
    clipped(
      inside(),
      box(x, 470, width, 200, 0, { fill: down(`${main}/0`, `${main}/.75`, `${deep}/.95`) }),
      oval(MIDDLE, 700, 330, 90, { fill: light, opacity: 0.35, filter: blur(14) }),
    ) +
    // The bottom half of the frame is in front of the dress.
    clipped(box(0, 470, POSTER.width, 220, 0), rim) +
    titleOf(poster) +
    bow(x + 30, 655, 48, tones[tone], -12) +
    bow(x + width - 30, 655, 48, tones[tone], 12) +
    (news ? newsOf(news, tone === 'rose' ? 'gold' : 'rose') : '')
  );
}

export const pathOf = (panel: string) => `res/ui/pnl_active/${panel.replace('PanelActive', '')}.jpg`;

export const pictureOf = (panel: string, poster: Poster): Picture => ({
  path: pathOf(panel),
  ...POSTER,
  draw: () => draw(poster),
});
