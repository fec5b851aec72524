/** Buttons stretch sideways only: each kind exists in three heights. */
import { palette, type Tone, type ToneName, tones } from '../../kit/theme/color';
import { namesOf } from '../../pipeline/namesOf';
import { candy } from '../candy';
import { type GlyphName, glyphs } from '../glyphs';
import { shaded, softShadow } from '../motifs';
import type { Picture } from '../picture';
import { at, box, contour, disc, down, group, line, moved, oval } from '../svg';

const BLEED = 10;
const buttonHeights = { large: 84, normal: 70, small: 52 };
const buttonTones = ['pink', 'lilac', 'gold', 'mint'] satisfies ToneName[];

export function button(tone: ToneName, size: keyof typeof buttonHeights): Picture {
  const height = buttonHeights[size];
  const r = height * 0.44;
  const width = Math.ceil(r * 2 + 40);
  const corner = BLEED + Math.ceil(r) + 12;
  return {
    path: `res/ui/kit/btn_${tone}_${size}.png`,
    width: width + 2 * BLEED,
    height: height + 2 * BLEED,
    bleed: BLEED,
    grid: [0, corner, 0, corner],
    draw: () => candy(BLEED, BLEED, width, height, r, tones[tone], { foot: size === 'small' ? 4 : 6 }),
  };
}

const outlinedGlyph = (name: GlyphName, { line }: Tone) => {
  const outline = {
    stroke: line,
    'stroke-width': 5,
    'stroke-linejoin': 'round',
    'stroke-linecap': 'round',
    fill: line,
  };
  return group(outline, glyphs[name](line)) + glyphs[name]('#fff');
};

const ROUND = 64;
/** Round buttons with a white sign: close, back, plus ... */
export function roundButton(glyph: GlyphName, tone: Tone): Picture {
  const side = ROUND + 2 * BLEED;
  return {
    path: `res/ui/kit/round_${glyph}.png`,
    width: side,
    height: side,
    bleed: BLEED,
    draw: () =>
      candy(BLEED, BLEED, ROUND, ROUND, ROUND / 2, tone, { lights: false }) +
      moved(side / 2, side / 2 - 2.5, outlinedGlyph(glyph, tone)),
  };
}

/** Small signs that stand beside the text of a button. */
function sign(path: string, glyph: GlyphName, tone: Tone): Picture {
  return {
    path,
    width: 40,
    height: 40,
    draw: () => moved(20, 20, outlinedGlyph(glyph, tone)),
  };
}

function redDot(path: string): Picture {
  return {
    path,
    width: 30,
    height: 30,
    draw: () =>
      disc(15, 17, 11, softShadow(0.4, 1.5)) +
      disc(15, 15, 11.5, { fill: down('#ff8aa6', palette.alert), stroke: '#fff', 'stroke-width': 3 }) +
      oval(11.5, 11, 3.6, 2.4, { fill: '#fff', opacity: 0.9, transform: 'rotate(-28 11.5 11)' }),
  };
}

/** A round seal in the corner of a card. */
function seal(path: string, tone: Tone, glyph: string): Picture {
  return {
    path,
    width: 34,
    height: 34,
    draw: () =>
      disc(17, 18.5, 14, softShadow(0.35, 1.5)) +
      disc(17, 17, 14, { fill: shaded(tone), stroke: '#fff', 'stroke-width': 3 }) +
      glyph,
  };
}

const tickLine = (color: string, thick: number) => line('M10,17.5 L15,22.5 L24,12', color, thick);

/** A tab: a tongue of cloth, bright when it is chosen. */
function tab(path: string, tone: Tone, on: boolean): Picture {
  const w = 72;
  const h = 72;
  return {
    path,
    width: w,
    height: h,
    draw: () =>
      on
        ? candy(3, 2, w - 6, h - 6, 24, tone, { foot: 4, lights: false, shadow: false })
        : box(4, 4, w - 8, h - 10, 22, { fill: '#fff', opacity: 0.62 }) +
          box(4, 4, w - 8, h - 10, 22, contour('#fff', 2)),
  };
}

export default [
  ...buttonTones.flatMap((tone) => namesOf(buttonHeights).map((size) => button(tone, size))),
  roundButton('close', tones.rose),
  roundButton('back', tones.lilac),
  roundButton('plus', tones.mint),
  roundButton('info', tones.sky),
  roundButton('left', tones.lilac),
  roundButton('right', tones.lilac),
  roundButton('sound', tones.sky),
  sign('res/ui/kit/sign_share.png', 'share', tones.pink),
  sign('res/ui/kit/sign_again.png', 'again', tones.lilac),
  sign('res/ui/kit/sign_lock.png', 'lock', tones.lilac),
  // Marks for rewards of ads; the channel chooses one.
  sign('res/ui/btns/video.png', 'video', tones.gold),
  sign('res/ui/btns/art_adv.png', 'play', tones.rose),
  sign('res/ui/pnl_room/ad_cion.png', 'play', tones.gold),
  redDot('res/ui/kit/red_dot.png'),
  // Code adds this one by itself.
  redDot('res/ui/btns/tip.png'),
  seal('res/ui/pnl_common/gou.png', tones.mint, tickLine(tones.mint.line, 6.5) + tickLine('#fff', 4)),
  seal('res/ui/kit/card_lock.png', tones.lilac, at(17, 16, 0.72, 0, glyphs.lock('#fff'))),
  tab('res/ui/pnl_room/toggle.png', tones.lilac, false),
  tab('res/ui/pnl_room/toggle_on.png', tones.pink, true),
] satisfies Picture[];
