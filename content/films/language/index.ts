/** The words in which films are written. docs/content.md shows a whole film. */
export * from './cast';
export * from './film';
export * from './things';
