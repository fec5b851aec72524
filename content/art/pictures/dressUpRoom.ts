/**
 * The doll's room: its pieces with their icons, what the editor shows around them, and the wheel of furniture coins.
 */
import { pieces } from '../../furniture/catalogue';
import { forms, hangings } from '../../furniture/forms';
import { boarded, printed, sampleOf } from '../../furniture/papers';
import { ROOM } from '../../furniture/room';
import { type RoomTheme, roomThemes } from '../../furniture/themes';
import { placeOn, WHEEL } from '../../furniture/wheel';
import { finished } from '../../houses/playthings/finish';
import { type Tone, tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { bow, edged, rimmed, star4 } from '../motifs';
import type { Picture } from '../picture';
import { type Attributes, at, blur, box, clipped, contour, disc, down, each, filled, round, times } from '../svg';
import { roundButton } from './buttons';
import { speechBubble } from './stories';

const FOLDER = 'res/ui/pnl_dress_up_room';
const { gold, lilac, mint, pink, rose, sky } = tones;

// The types of parts in the editor.

const TYPE_SIZE = 64;
const typeFile = (name: string) => `res/icon_room/type_${name}.png`;
const types = [
  sticker(typeFile('furniture'), emoji('couch-and-lamp'), TYPE_SIZE),
  sticker(typeFile('hangings'), emoji('framed-picture'), TYPE_SIZE),
  sampleOf(typeFile('wall'), TYPE_SIZE, () => printed(roomThemes.garden), [330, 440, 200]),
  sampleOf(typeFile('floor'), TYPE_SIZE, () => boarded(roomThemes.bear), [330, 120, 260]),
];

// The editor.

/** Shown if a room has no wall or floor. */
const bare: Picture = {
  path: `${FOLDER}/bare.png`,
  width: 16,
  height: 64,
  draw: () => filled(16, 64, down('#fff7fb', '#ffeef6', '#f6e2f6')),
};
const light: Picture = {
  path: `${FOLDER}/light.png`,
  width: 240,
  height: 240,
  isSoft: true,
  draw: () =>
    disc(120, 120, 118, { fill: round(['#fffbe0', '#fff3b0/.95', '#ffe27a/.55', '#ffe27a/0']) }) +
    each(
      [
        [40, 60, 34],
        [204, 84, 28],
        [62, 196, 26],
        [186, 190, 36],
      ],
      ([x, y, size]) => star4(x, y, size),
    ),
};
const tool = (name: 'bin' | 'mirror' | 'minus' | 'plus', tone: Tone) => ({
  ...roundButton(name, tone),
  path: `${FOLDER}/${name}.png`,
});

// The wheel.

const middle = { x: WHEEL.width / 2, y: WHEEL.height / 2 };
/** A rounded box about the middle of the wheel. */
const ring = (halfWidth: number, halfHeight: number, radius: number, look: Attributes) =>
  box(middle.x - halfWidth, middle.y - halfHeight, 2 * halfWidth, 2 * halfHeight, radius, look);

/** The host stands in a small room in the middle of the wheel. */
function hostsRoom(theme: RoomTheme): string {
  const scale = 0.62;
  const ground = middle.y + 84;
  return clipped(
    ring(176, 256, 104, {}),
    at(middle.x - (ROOM.width / 2) * scale, ground - ROOM.ground * scale, scale, 0, printed(theme)),
    at(middle.x - (ROOM.width / 2) * scale, ground, scale, 0, boarded(theme)),
    at(middle.x - 118, ground + 16, 0.8, 0, finished(forms.lamp.draw(theme))),
    at(middle.x + 112, ground + 18, 0.62, 0, finished(forms.toy.draw(theme))),
    at(middle.x, middle.y - 176, 0.82, 0, finished(hangings.garland.draw(theme))),
    at(middle.x, ground + 96, 0.86, 0, finished(forms.rug.draw(theme))),
  );
}
const BULBS = 44;
const bulbs = () =>
  times(BULBS, (i) => {
    const { x, y } = placeOn({ halfWidth: 261, halfHeight: 343, corner: 183 }, i / BULBS);
    const fill = i % 2 ? '#fffbe0' : gold.main;
    return disc(middle.x + x, middle.y + y, 5.5, { fill, ...edged(gold, 1.5) });
  });
const wheel: Picture = {
  path: `${FOLDER}/wheel.png`,
  ...WHEEL,
  draw: () =>
    ring(268, 350, 188, { fill: '#6a4ab0', opacity: 0.4, filter: blur(6), transform: 'translate(0 8)' }) +
    ring(270, 352, 190, rimmed(pink, 3)) +
    bulbs() +
    ring(252, 334, 176, { fill: down('#fff6fb', '#ffe3f0', '#ffd0e6'), stroke: pink.deep, 'stroke-width': 2.5 }) +
    ring(180, 260, 108, { fill: '#fff', stroke: pink.deep, 'stroke-width': 3 }) +
    hostsRoom(roomThemes.starry) +
    ring(176, 256, 104, contour(lilac.main, 3, { opacity: 0.8 })) +
    bow(middle.x, 32, 92, rose),
};

export default [
  ...pieces.flatMap(({ texture, icon }) => [texture, icon]),
  ...types,
  bare,
  light,
  tool('bin', rose),
  tool('mirror', sky),
  tool('minus', gold),
  tool('plus', mint),
  speechBubble(`${FOLDER}/bubble.png`),
  wheel,
] satisfies Picture[];
