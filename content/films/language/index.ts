/** The functions for writing films. docs/content.md shows a whole film. */
export * from './cast';
export * from './film';
export * from './things';
