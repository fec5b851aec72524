import type { Tone } from './color';

/** A tone with colours of its own. */
export const toneOf = (light: string, main: string, deep: string, line: string): Tone => ({ light, main, deep, line });
