/** The colours of words on pale ground. */
export const INK = { plain: '#5d3a70', soft: '#8a6b9e', bright: '#d63f86' } as const;

/** A rich text of which every other piece matters, from the second one on. */
export const stress = (fontSize: number, ...pieces: readonly string[]): string =>
  pieces.map((words, at) => `<color:${at % 2 ? INK.bright : INK.plain} fontSize:${fontSize}>${words}</>`).join('');
