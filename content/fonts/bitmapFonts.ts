/** Number fonts made of pictures: "res/font/num_NAME.fnt" with its page "num_NAME.png". */
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { FONT_FILES, type Plan, render, sourceOf } from '../art/render';
import { downFrom, moved, toSvg } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import type { Output } from '../pipeline/output';

/** The height of the characters in the page. Labels show them at half of that or less, so they stay sharp. */
const SIZE = 80;
const OUTLINE = 9;

const digits = Object.fromEntries([...'0123456789+-/%.,:x'].map((sign) => [sign, sign]));
/** Letters that code writes for the units of large amounts. */
const units = { a: '万', b: '亿', c: '兆', d: '京' };

interface NumberFont {
  readonly tone: Tone;
  /** What is drawn for each character that code writes. */
  readonly signs: Readonly<Record<string, string>>;
}

const fonts: Readonly<Record<string, NumberFont>> = {
  score: { tone: tones.pink, signs: { ...digits, ...units } },
  rank: { tone: tones.rose, signs: digits },
  laji: { tone: tones.sky, signs: digits },
  over: { tone: tones.gold, signs: { ...digits, ...units, x: '战', l: '力', m: ' ' } },
  class: { tone: tones.rose, signs: digits },
  math: { tone: tones.lilac, signs: { ...digits, '=': '=' } },
  tips1: { tone: tones.mint, signs: { ...digits, m: '秒' } },
  tips2: { tone: tones.rose, signs: { ...digits, m: '秒', b: '暴击' } },
  card: { tone: tones.lilac, signs: { ...digits, z: '张' } },
};

const FAMILY = 'Baloo 2 ExtraBold, Baloo 2, ZCOOL KuaiLe';

export async function makeBitmapFonts(output: Output): Promise<void> {
  for (const [i, file] of FONT_FILES.entries()) GlobalFonts.registerFromPath(file, `font${i}`);
  const pen = createCanvas(1, 1).getContext('2d');
  pen.font = `${SIZE}px ${FONT_FILES.map((_, i) => `font${i}`).join(', ')}`;

  for (const [name, { tone, signs }] of Object.entries(fonts)) {
    const height = Math.ceil(SIZE * 1.25) + 2 * OUTLINE;
    // All characters are in one row, so that no part of the page is empty.
    let x = 0;
    const places = Object.entries(signs).map(([sign, words]) => {
      const advance = Math.ceil(pen.measureText(words).width);
      const width = advance + 2 * OUTLINE;
      const place = { sign, words, advance, x, width };
      x += width;
      return place;
    });

    const look = `font-family="${FAMILY}" font-weight="800" font-size="${SIZE}" stroke-linejoin="round"`;
    const write = (words: string, color: string, outline: number) =>
      `<text ${look} fill="${color}" stroke="${color}" stroke-width="${outline}">${words}</text>`;
    const colors = downFrom(-SIZE * 0.7, 0, tone.light, tone.main, tone.deep);
    const drawn = places.map(({ words, x }) =>
      moved(
        x + OUTLINE,
        OUTLINE + SIZE,
        write(words, tone.line, 2 * OUTLINE - 2),
        write(words, '#fff', OUTLINE),
        write(words, tone.deep, 0),
        `<text ${look} fill="${colors}">${words}</text>`,
      ),
    );
    const svg = toSvg(x, height, drawn.join(''));
    const plan: Plan = { format: 'drawing', zoom: 1, svg, paste: [], front: '' };
    await output.make(`res/font/num_${name}.png`, sourceOf(plan), () => render(plan));

    // The game reads every value up to the space after it.
    const lines = [
      `info face="num_${name}" size=${SIZE} padding=0,0,0,0 `,
      `common lineHeight=${height} base=${OUTLINE + SIZE} scaleW=${x} scaleH=${height} pages=1 `,
      `page id=0 file="num_${name}.png" `,
      `chars count=${places.length} `,
      ...places.map(
        ({ sign, advance, x, width }) =>
          `char id=${sign.charCodeAt(0)} x=${x} y=0 width=${width} height=${height} ` +
          `xoffset=${-OUTLINE} yoffset=${-OUTLINE} xadvance=${advance} page=0 `,
      ),
    ];
    output.write(`res/font/num_${name}.fnt`, `${lines.join('\n')}\n`);
  }
}
