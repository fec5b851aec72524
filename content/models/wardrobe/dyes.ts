/** Colours of hair. */
import type { HairColors } from '../hair/color';

interface Dye extends HairColors {
  /** Tints the picture where no light falls, and around the edges. */
  readonly shadow: string;
  readonly edge: string;
}

const dye = (
  root: string,
  middle: string,
  tip: string,
  line: string,
  light: string,
  ring: string,
  shadow: string,
  edge: string,
): Dye => ({
  root,
  middle,
  tip,
  line,
  light,
  ring,
  shadow,
  edge,
});

export const dyes = {
  blonde: dye('#f3b85c', '#ffd27a', '#ffe7ac', '#e6a154', '#fff0c8', '#fff8d8', '#f2bc9a', '#c07c56'),
  pink: dye('#ef7fae', '#ffa6c9', '#d9b4ff', '#d85f97', '#ffd6e8', '#fff0f8', '#e2a0c0', '#a8507c'),
  lilac: dye('#9a7be0', '#bda2f5', '#8fd8f5', '#7a5cc8', '#e2d4ff', '#f6f0ff', '#b79be0', '#6a56a8'),
  brown: dye('#8a4b3a', '#b5694c', '#e09a6a', '#6e372c', '#d99a74', '#f2c49c', '#c8949c', '#7a4a44'),
  black: dye('#3a3350', '#544a72', '#7a6a9c', '#28223c', '#8a7cb0', '#cfc4f0', '#a89cc8', '#4a4468'),
  red: dye('#c8443c', '#e86a52', '#ffa070', '#a03030', '#ffb494', '#ffe0c8', '#d8949c', '#8a3c3c'),
  mint: dye('#4cb8a4', '#84dcc4', '#d4f4a8', '#34988a', '#c8f6e4', '#f0fff6', '#a0c4cc', '#3c7c74'),
  silver: dye('#b8b4d8', '#dcdaf2', '#ffffff', '#9a94c4', '#f8f8ff', '#ffffff', '#c4bce4', '#7c78a4'),
  blue: dye('#4c78d8', '#7ca8f4', '#b4f0f4', '#3858b4', '#c0dcff', '#f0f8ff', '#a0acdc', '#40589c'),
  peach: dye('#f08c64', '#ffb288', '#ffd8c0', '#dc6c4c', '#ffe0cc', '#fff4ea', '#e8a8a4', '#b06450'),
} satisfies Record<string, Dye>;
export type DyeName = keyof typeof dyes;
