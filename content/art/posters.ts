/** How the doll greets the player on the loading screens. `npm run taken` photographs her. */
export interface Poster {
  /** The number of the set that the doll wears. */
  readonly set: number;
  readonly clip: string;
  readonly seconds: number;
  readonly mood: 'joy' | 'laugh';
}
export const posters: readonly Poster[] = [
  { set: 1, clip: 'pt_jiesuan-ptjs01', seconds: 1.2, mood: 'laugh' },
  { set: 50, clip: 'pt_jiesuan-ptjs02', seconds: 1.2, mood: 'joy' },
  { set: 20, clip: 'pt_jiesuan-ptjs03', seconds: 1.2, mood: 'laugh' },
];
/** The size of a poster in pixels, two to each design pixel. */
export const POSTER = { width: 806, height: 1120 };
export const posterFile = (index: number) => `content/taken/posters/${index}.png`;
