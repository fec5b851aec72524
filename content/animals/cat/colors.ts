/** The colours of the lucky cat. */
import type { Tone } from '../../kit/theme/color';

export const fur: Tone = { light: '#ffffff', main: '#fff8f1', deep: '#f7d6dd', line: '#9c4f78' };
export const apricot: Tone = { light: '#ffe3b4', main: '#ffc57f', deep: '#f89d5f', line: '#b0603c' };
export const mauve: Tone = { light: '#dcc4f2', main: '#bd9de2', deep: '#9a76c9', line: '#6748ae' };
export const pad: Tone = { light: '#ffc6d4', main: '#ff98b3', deep: '#f0708f', line: '#c04a74' };
/** Eyes, mouth and lashes. */
export const INK = '#5b2450';
/** Width of its outlines. The cat is drawn larger than people, so they are thicker. */
export const OUTLINE = 2.8;
