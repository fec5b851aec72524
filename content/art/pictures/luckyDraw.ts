/** The prize wheel: its twelve fields, its pointer and its button, and the poster that leads there. */
import { tones } from '../../kit/theme/color';
import { FIELD, FOOT, WHEEL } from '../../luckyDraw/wheel';
import { TURN } from '../../models/shape/numbers';
import { bust, type Cast, sign } from '../../promotions/cast';
import { indoors, pictureOf } from '../../promotions/poster';
import { inCircle, onOval } from '../arranged';
import { candy } from '../candy';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { letters } from '../letters';
import { bow, edged, pale, rimmed, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, box, disc, down, moved, onBothSides, path, ring, round, times } from '../svg';

const FOLDER = 'res/ui/pnl_turn_table';
const { gold, lilac, pink, rose, sky } = tones;

const FIELDS = 12;
const HALF_FIELD = Math.PI / FIELDS;

/** A place at this distance from the middle; angle 0 is at the top, and angles go clockwise. */
const spot = (radius: number, angle: number) => [radius * Math.sin(angle), -radius * Math.cos(angle)] as const;

/** A field that points upwards, between two distances from the middle. */
function field(inner: number, outer: number): string {
  const left = -HALF_FIELD;
  const right = HALF_FIELD;
  return (
    `M${spot(inner, left)} L${spot(outer, left)} A${outer},${outer} 0 0 1 ${spot(outer, right)} ` +
    `L${spot(inner, right)} A${inner},${inner} 0 0 0 ${spot(inner, left)}Z`
  );
}

const GROUNDS = [
  ['#fff7fb', '#ffd9ea'],
  ['#fffdf0', '#fff0bd'],
  ['#f8f6ff', '#ded4ff'],
  ['#f5fbff', '#cfe6ff'],
] as const;

/** The wheel around 0, 0. */
function wheel(): string {
  const { radius } = WHEEL;
  /** The bulbs are on the middle of the rim. */
  const bulbs = (radius + FIELD.outer) / 2 - 4;
  return [
    disc(0, 8, radius - 4, softShadow(0.4, 6, '#6a4ab0')),
    disc(0, 0, radius - 4, rimmed(pink, 3)),
    onOval(0, 0, bulbs, bulbs, 36, (x, y, index) =>
      disc(x, y, 5.5, { fill: index % 2 ? '#fffbe0' : gold.main, ...edged(gold, 1.5) }),
    ),
    inCircle(FIELDS, (index) => {
      const [light, main] = GROUNDS[index % GROUNDS.length]!;
      return path(field(FIELD.inner, FIELD.outer), { fill: down(light, main), stroke: '#fff', 'stroke-width': 3 });
    }),
    ring(0, 0, FIELD.outer, pink.line, 2, { opacity: 0.5 }),
    disc(0, 0, FIELD.inner, {
      fill: round(['#fff', '#fff3b0', gold.main]),
      ...edged(gold, 3),
    }),
  ].join('');
}
const board: Picture = {
  path: `${FOLDER}/wheel.png`,
  width: 2 * WHEEL.radius,
  height: 2 * WHEEL.radius,
  draw: () => moved(WHEEL.radius, WHEEL.radius, wheel()),
};

/** Lies under the prize that was drawn. */
const light: Picture = {
  path: `${FOLDER}/light.png`,
  width: FIELD.width,
  height: FIELD.outer - FIELD.inner,
  draw: () =>
    moved(
      FIELD.width / 2,
      FIELD.outer,
      path(field(FIELD.inner + 8, FIELD.outer - 4), {
        fill: down('#fff6a8', gold.main),
        stroke: '#fff',
        'stroke-width': 5,
      }),
      star4(-44, -FIELD.outer + 26, 22) + star4(40, -FIELD.outer + 70, 18),
    ),
};

const arrow: Picture = {
  path: `${FOLDER}/arrow.png`,
  width: 64,
  height: 76,
  draw: () =>
    path('M32,6 L56,52 Q32,40 8,52Z', rimmed(rose, 3)) +
    path('M32,15 L44,40 Q32,35 28,37Z', { fill: '#fff', opacity: 0.45 }),
};

const BUTTON = 164;
const draw: Picture = {
  path: `${FOLDER}/draw.png`,
  width: BUTTON,
  height: BUTTON,
  draw: () => candy(6, 4, BUTTON - 12, BUTTON - 14, (BUTTON - 14) / 2, rose, { foot: 7, lights: false }),
};

const buttonText = (name: string, write: () => string): Picture => ({
  path: `${FOLDER}/xianshichoujiang/${name}.png`,
  width: 130,
  height: 68,
  draw: write,
});

/** The stand of the wheel, with the two buttons below it. The wheel hides where the legs meet. */
const foot: Picture = {
  path: `${FOLDER}/foot.png`,
  width: FOOT.width,
  height: FOOT.height,
  draw: () => {
    const leg = path('M200,-40 L262,-40 L150,166 L52,166Z', {
      fill: pale(lilac),
      stroke: lilac.line,
      'stroke-width': 3,
    });
    const base = FOOT.height - FOOT.base;
    return (
      onBothSides(leg, FOOT.width) +
      candy(4, base, FOOT.width - 8, FOOT.base - 6, 34, pink, { foot: 9, lights: false }) +
      box(16, base + 10, FOOT.width - 32, FOOT.base - 38, 24, { fill: '#fff', opacity: 0.35 })
    );
  },
};

const TILT = 8;
const TREATS = ['gem-stone', 'wrapped-gift', 'coin', 'lollipop', 'crown', 'teddy-bear'];

/** The wheel, seen from the front, with its prizes, its pointer and its button. */
const standingWheel: Cast = () => {
  const treats = times(FIELDS, (index) => {
    const [x, y] = spot((FIELD.inner + FIELD.outer) / 2, (TURN * index) / FIELDS);
    return stuck(emoji(TREATS[index % TREATS.length]!), x, y, 74, -TILT);
  });
  const button = moved(-BUTTON / 2, -BUTTON / 2, draw.draw(), letters('抽奖', BUTTON / 2, 98, 52, gold));
  const pointer = moved(-arrow.width / 2, -136, arrow.draw());
  return at(250, 372, 0.58, TILT, wheel(), treats, pointer, button, bow(0, -WHEEL.radius + 6, 110, rose));
};

export default [
  board,
  foot,
  light,
  arrow,
  draw,
  buttonText('text_btn', () => letters('抽奖', 65, 50, 46, gold)),
  buttonText('text_adv_btn', () => letters('看视频', 65, 24, 22, sky) + letters('抽奖', 65, 62, 34, gold)),
  pictureOf('PanelDrawPropaganda', {
    title: '幸运转盘',
    line: '转一转，惊喜好礼带回家',
    tone: 'gold',
    place: indoors('candy', 'stripes'),
    cast: [
      bust(4, [250, 440, 400]),
      standingWheel,
      sign('wrapped-gift', [82, 500, 104], -12),
      sign('teddy-bear', [420, 500, 110], 10),
    ],
    air: 'stars',
  }),
] satisfies Picture[];
