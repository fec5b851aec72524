/** How the cards of each element attack each other. An attack comes from the lower card; the game turns it around. */
import { attackEffects } from '../cards/attacks';
import type { Element } from '../cards/cards';
import { type Tone, tones } from '../kit/theme/color';
import { namesOf } from '../pipeline/namesOf';
import { ALL_ROUND, burst, type Effects, flash, onScreen, shine, stream, TWINKLE, trail, type Values } from './kit';

const { gold, lilac, mint, pink, sky } = tones;
const SOFT = [0, 0, 0.25, 0.6, 1, 0];

/** The particles of an element. */
interface Matter {
  /** The picture of its pieces, and that of the small sparks between them. */
  readonly piece: string;
  readonly spark: string;
  /** What flies ahead, if it is not one of the pieces. */
  readonly head?: string;
  /** Each piece gets a colour between these two. */
  readonly colors?: readonly [string, string];
  readonly tone: Pick<Tone, 'light' | 'main' | 'deep'>;
  /** How far the pieces are turned, and how fast they spin. */
  readonly turn?: Values;
  readonly spin?: Values;
}

const matters: Readonly<Record<Element, Matter>> = {
  petals: { piece: 'petals', spark: 'heart', head: 'flower', colors: ['#ff9cc9', '#ffffff'], tone: pink },
  water: { piece: 'bubble', spark: 'drop', tone: sky, turn: 0, spin: 0 },
  fire: {
    piece: 'flame',
    spark: 'star',
    colors: ['#ffd75e', '#ff8a4c'],
    tone: { light: '#fff0a8', main: '#ffb14a', deep: '#ff7a4c' },
    turn: [-25, 25],
    spin: 0,
  },
  ice: { piece: 'snowflake', spark: 'sparkle', tone: { light: '#eefaff', main: '#a6e4ff', deep: '#72bdf5' } },
  wind: { piece: 'leaf', spark: 'sparkle', tone: mint },
  light: { piece: 'hearts', spark: 'sparkle', tone: { ...gold, deep: pink.main }, turn: [-30, 30], spin: [-40, 40] },
  stars: { piece: 'stars', spark: 'sparkle', tone: lilac },
  thunder: {
    piece: 'bolt',
    spark: 'note',
    tone: { light: '#fff3a6', main: gold.main, deep: lilac.main },
    turn: [-30, 30],
    spin: [-60, 60],
  },
};

const piecesOf = ({ colors, turn = ALL_ROUND, spin = [-260, 260] }: Matter) => ({ colors, turn, spin });

/** A bright piece with a ribbon and more pieces behind it, which the game throws to the other card. */
function thrown(matter: Matter) {
  const { piece, spark, head = piece, tone } = matter;
  const { light, main, deep } = tone;
  return onScreen(
    trail({ width: 84, seconds: 0.4, colors: [main, main, deep, deep] }),
    trail({ width: 34, seconds: 0.32, colors: ['#ffffff', '#ffffff', light] }),
    stream(piece, {
      ...piecesOf(matter),
      rate: 70,
      size: [26, 50],
      life: [0.35, 0.7],
      speed: [20, 110],
      radius: 30,
      left: true,
    }),
    stream(spark, {
      rate: 44,
      size: [12, 26],
      life: [0.3, 0.6],
      speed: [40, 160],
      left: true,
      colors: ['#ffffff', light],
    }),
    shine('glow', { size: 190, life: 0.5, colors: light }),
    shine(head, { ...piecesOf(matter), size: 104, life: 0.6, spin: 0, turn: 0 }),
  );
}

/** A river of pieces that runs up to the other card, 500 pixels away. */
function poured(matter: Matter) {
  const { piece, spark, tone } = matter;
  const { light, main } = tone;
  const up = { speed: [720, 900], seconds: 0.75 } as const;
  return onScreen(
    stream('glow', {
      ...up,
      rate: 44,
      size: [120, 190],
      life: [0.5, 0.6],
      area: [110, 10, 0],
      colors: [light, main],
      fade: SOFT,
    }),
    flash('rays', { size: 520, life: 0.9, colors: light, spin: 50 }),
    flash('ring', { size: 420, life: 0.6, colors: main }),
    stream(piece, { ...piecesOf(matter), ...up, rate: 74, size: [34, 72], life: [0.5, 0.64], area: [190, 10, 0] }),
    stream(spark, {
      ...up,
      rate: 60,
      size: [14, 34],
      life: [0.45, 0.6],
      area: [220, 10, 0],
      colors: ['#ffffff', light],
    }),
  );
}

/** The pieces burst around the card that they have reached. */
function arrived(matter: Matter) {
  const { piece, spark, tone } = matter;
  const { light, main } = tone;
  return onScreen(
    flash('glow', { size: 460, life: 0.5, colors: light }),
    flash('rays', { size: 520, life: 0.7, colors: light, spin: 60 }),
    flash('ring', { size: 400, life: 0.45, colors: main }),
    flash('ring', { size: 270, life: 0.5, delay: 0.12 }),
    burst(piece, {
      ...piecesOf(matter),
      count: 22,
      size: [34, 70],
      life: [0.6, 1],
      speed: [220, 620],
      drag: 2.6,
      gravity: 120,
      radius: 30,
    }),
    burst(spark, {
      count: 20,
      size: [16, 40],
      life: [0.5, 0.95],
      speed: [180, 700],
      drag: 2.6,
      grow: TWINKLE,
      colors: ['#ffffff', light],
    }),
  );
}

const ofElements = Object.fromEntries(
  namesOf(matters).flatMap((element) => {
    const { thrown: flies, poured: pours, arrived: arrives } = attackEffects(element);
    const matter = matters[element];
    return [
      [flies, thrown(matter)],
      [pours, poured(matter)],
      [arrives, arrived(matter)],
    ];
  }),
);

/** The usual attack and its end, for cards without their own. */
const love: Matter = { piece: 'hearts', spark: 'sparkle', tone: pink, turn: [-30, 30], spin: [-40, 40] };

export default {
  ...ofElements,
  '117_ui_once_attack_03': thrown(love),
  '116_e_once_bao_01': arrived(love),
} satisfies Effects;
