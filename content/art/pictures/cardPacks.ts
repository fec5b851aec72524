/**
 * The card packs without their foil: their icons and labels, the stage on which they are torn open, and the light in
 * them.
 */
import { smallPack } from '../../cards/packArt/front';
import { packLooks } from '../../cards/packArt/looks';
import { palette, type Tone, tones } from '../../kit/theme/color';
import { degrees } from '../../models/shape/numbers';
import { letters } from '../letters';
import { star4 } from '../motifs';
import { FULL_SCREEN, type Picture, W } from '../picture';
import { cardSky, packStage } from '../scenes/cardHall';
import { swag } from '../scenes/furniture';
import { across, blur, box, contour, disc, down, each, filled, oval, path, round, times } from '../svg';
import { back } from './cardMarks';

/** A line, a star, a glow and a fan of rays, from top to bottom. The packs know their places. */
const light: Picture = {
  path: 'res/effect/packlight.png',
  width: 128,
  height: 512,
  in3D: true,
  draw: () =>
    [
      box(0, 2, 128, 60, 0, { fill: down('#fff/0', '#fff/.25', '#fff', '#fff/.25', '#fff/0') }),
      disc(64, 128, 44, { fill: round(['#fff/.9', '#fff/.3', '#fff/0']) }),
      star4(64, 128, 122),
      disc(64, 256, 62, { fill: round(['#fff', '#fff/.6', '#fff/.2', '#fff/0']) }),
      times(9, (i) => {
        const turn = -68 + i * 17;
        // All rays end before the edge of the picture.
        const length = Math.min(i % 2 ? 130 : 152, 60 / Math.abs(Math.sin(degrees(turn)) || 0.1));
        return path(`M-2,0 L${i % 2 ? -7 : -11},${-length} H${i % 2 ? 7 : 11} L2,0Z`, {
          fill: down('#fff/0', '#fff/.4', '#fff/.95'),
          transform: `translate(64 470) rotate(${turn})`,
        });
      }),
      oval(64, 470, 56, 40, { fill: round(['#fff/.95', '#fff/.4', '#fff/0']) }),
    ].join(''),
};

/** The glow along the edge of a card, which effects lay over it. */
const rim: Picture = {
  path: 'res/effect/cardrim.png',
  width: 256,
  height: 256,
  in3D: true,
  draw: () => {
    const width = 133;
    const height = 192;
    const edge = (thick: number, deviation: number, opacity: number) =>
      box(
        (256 - width) / 2,
        (256 - height) / 2,
        width,
        height,
        14,
        contour('#fff', thick, { opacity, filter: blur(deviation) }),
      );
    return edge(13, 6, 0.42) + edge(4, 1.5, 0.6);
  },
};

/** The colours of the rarities on labels. */
const rarityTones: Readonly<Record<string, Tone>> = {
  N: { ...tones.pearl, deep: tones.lilac.main },
  R: tones.mint,
  SR: tones.sky,
  SSR: tones.lilac,
  UR: tones.gold,
  TR: tones.peach,
  SGR: tones.rose,
  TGR: tones.pink,
};

/** By the pack's number: its small picture, its name, and the rarities that it holds. */
const packPictures = Object.values(packLooks).flatMap((look, index): Picture[] => {
  const number = index + 1;
  const tone = tones[look.tone];
  const rarities = look.range.split(' ');
  const space = 11;
  const size = Math.min(30, (206 - space * rarities.length) / (0.7 * rarities.join('').length));
  const widthOf = (...names: string[]) => 0.7 * size * names.join('').length + space * names.length;
  const start = 110 - widthOf(...rarities) / 2;
  return [
    {
      path: `res/icon/pack/${number}.png`,
      width: 96,
      height: 96,
      draw: () => smallPack(look, 48, 48, 86, 6),
    },
    {
      path: `res/icon/pack/name${number}.png`,
      width: 220,
      height: 54,
      draw: () => letters(look.name, 110, 40, 38, tone),
    },
    {
      path: `res/icon/pack/range${number}.png`,
      width: 220,
      height: 40,
      draw: () =>
        box(start - 8, 3, 236 - 2 * start, 34, 17, { fill: palette.night, opacity: 0.72 }) +
        each(rarities, (rarity, i) => {
          const x = start + widthOf(...rarities.slice(0, i)) + widthOf(rarity) / 2;
          return letters(rarity, x, 20 + size * 0.36, size, rarityTones[rarity]!);
        }),
    },
  ];
});

/** The curtain above the packs, behind which they scroll away. It is wider than every screen. */
const valance: Picture = {
  path: 'res/ui/pnl_card_draw/valance.png',
  width: W,
  height: 250,
  draw: () =>
    filled(W, 60, '#ff9fd0') +
    swag(W, 40, 6, 96, { light: '#ff9fd0', main: '#e0609f', deep: '#a83a86', line: '#7d2a6a' }),
};
const footlights: Picture = {
  path: 'res/ui/pnl_card_draw/foot.png',
  width: W,
  height: 250,
  draw: () =>
    box(0, 14, W, 236, 0, { fill: down('#8a3c94', '#5f2a86') }) +
    box(0, 8, W, 12, 6, { fill: down(tones.gold.light, tones.gold.deep) }) +
    times(24, (i) => disc(16 + i * 32, 14, 7, { fill: round(['#fff', '#fff6c8', '#ffd97a']) })),
};

/** Keeps text readable in front of the lights. */
const plate: Picture = {
  path: 'res/ui/pnl_card_get/plate.png',
  width: 500,
  height: 58,
  isSoft: true,
  draw: () => box(6, 6, 488, 46, 23, { fill: across('#2d1a74/0', '#2d1a74/.8', '#2d1a74/.8', '#2d1a74/0') }),
};

/** The back of the cards inside a pack. */
const cardInPack: Picture = { ...back, path: 'res/texture/prop/cardback.png', in3D: true };

export default [
  cardInPack,
  plate,
  light,
  rim,
  ...packPictures,
  { path: 'res/ui/pnl_card_draw/bg.jpg', ...FULL_SCREEN, draw: packStage },
  { path: 'res/ui/pnl_card_get/sky.jpg', ...FULL_SCREEN, draw: cardSky },
  valance,
  footlights,
] satisfies Picture[];
