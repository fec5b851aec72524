/** The colours of text on a pale background. */
export const INK = { plain: '#5d3a70', soft: '#8a6b9e', bright: '#d63f86' } as const;

/** A rich text in which every second piece is highlighted. */
export const stress = (fontSize: number, ...pieces: readonly string[]): string =>
  pieces.map((words, at) => `<color:${at % 2 ? INK.bright : INK.plain} fontSize:${fontSize}>${words}</>`).join('');

/** The same in the letters of titles, with the highlighted pieces larger. */
export const stressInTitle = (fontSize: number, ...pieces: readonly string[]): string =>
  pieces
    .map((words, at) => {
      const [color, size] = at % 2 ? [INK.bright, 30] : [INK.plain, fontSize];
      return `<color:${color} fontSize:${size} font:GameTitle>${words}</>`;
    })
    .join('');
