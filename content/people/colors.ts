/** The colours of people. Each is a tone in four steps, like those of the interface. */
import { mix, type Tone, tones } from '../kit/theme/color';

/**
 * The line step outlines limbs and face, and deep serves as their shade. satisfies checks each
 * entry against Tone, while as const keeps the names and colours literal.
 */
export const skinTones = {
  fair: { light: '#fff1e7', main: '#ffe3d3', deep: '#fabcae', line: '#cf8478' },
  rosy: { light: '#ffe9db', main: '#ffd9c4', deep: '#f7af9c', line: '#c6776a' },
  golden: { light: '#ffe9cd', main: '#fbd4ab', deep: '#eeab88', line: '#b56e4e' },
  brown: { light: '#e7b28a', main: '#d69a70', deep: '#b97559', line: '#85472f' },
} as const satisfies Record<string, Tone>;

/**
 * The line step also colours the face: brows are drawn in it, and lashes and lid lines mix it with
 * a dark plum, so a change here alters the eyes too.
 */
export const hairTones = {
  blonde: { light: '#fff2b4', main: '#ffd46a', deep: '#f5a744', line: '#b86c2c' },
  ginger: { light: '#ffcf9c', main: '#fa9c58', deep: '#e06f42', line: '#9f452b' },
  chestnut: { light: '#dfa87c', main: '#b5734c', deep: '#8c4f3b', line: '#5f3029' },
  cocoa: { light: '#b0807c', main: '#7c4f50', deep: '#5c3643', line: '#402233' },
  midnight: { light: '#968bd8', main: '#5b4f9c', deep: '#413678', line: '#2c2158' },
  pink: { light: '#ffdcec', main: '#ffa3cb', deep: '#f273ab', line: '#b8437e' },
  lilac: { light: '#e9deff', main: '#bda5f8', deep: '#9579e3', line: '#6448ad' },
  mint: { light: '#d3fbe9', main: '#7fe0c0', deep: '#44bba4', line: '#237c72' },
  blue: { light: '#d2ebff', main: '#86bcfb', deep: '#5a8ce9', line: '#3756ad' },
  silver: { light: '#ffffff', main: '#eee8fb', deep: '#c6bbea', line: '#8878bb' },
  cherry: { light: '#ffb0b4', main: '#f56c80', deep: '#d24468', line: '#92254c' },
} as const satisfies Record<string, Tone>;

/**
 * The iris is darkest at the top: line, then deep, then main, with light for the rays and the glow
 * below. It appends opacities such as /.75 to light, so that colour must not carry one of its own.
 */
export const eyeTones = {
  blue: { light: '#b5f0ff', main: '#5aa0f7', deep: '#3a58cc', line: '#27297c' },
  green: { light: '#e2ffb0', main: '#62cf6e', deep: '#238f62', line: '#154f47' },
  teal: { light: '#c4fff0', main: '#3fd0cf', deep: '#1c88ac', line: '#174a72' },
  violet: { light: '#fbd0ff', main: '#ad7df2', deep: '#7045c6', line: '#3d2178' },
  rose: { light: '#ffd9dc', main: '#fa73a2', deep: '#c73572', line: '#701a4a' },
  amber: { light: '#fff0a0', main: '#f3a63e', deep: '#bb6229', line: '#66301f' },
  brown: { light: '#ffd29c', main: '#bb7645', deep: '#7f432f', line: '#482122' },
} as const satisfies Record<string, Tone>;

/**
 * The spread comes first, so an entry below it wins over an interface tone of the same name. The
 * rose and mint that the dresses use come in through the spread.
 */
export const clothTones = {
  ...tones,
  navy: { light: '#8f9be6', main: '#5f69c2', deep: '#474b9e', line: '#2f2c70' },
  plum: { light: '#b48ce0', main: '#8459bd', deep: '#633f9c', line: '#40246f' },
  red: { light: '#ff9d9a', main: '#f65d6b', deep: '#d93c58', line: '#942042' },
  cream: { light: '#fffef6', main: '#fff4d9', deep: '#f7dcb0', line: '#bb8a5c' },
  cocoa: { light: '#dba988', main: '#b57a5c', deep: '#915646', line: '#62342f' },
} as const satisfies Record<string, Tone>;

/** Shirts, lace and stockings. */
export const WHITE: Tone = { light: '#ffffff', main: '#fffbff', deep: '#e6daf6', line: '#a48cc6' };
/**
 * This is the same object as the interface's gold, so a change there reaches the buttons and trims
 * of the clothes.
 */
export const GOLD: Tone = tones.gold;

/** The same material, one step lighter. */
export const paler = ({ light, main, deep, line }: Tone): Tone => ({
  light: mix(light, '#ffffff', 0.6),
  main: light,
  deep: main,
  line: mix(line, deep, 0.4),
});
