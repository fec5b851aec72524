/** The stage that the tutorial plays in place of the first one. */
export { default } from './Stage_1';
