/** The stage that the tutorial plays instead of the first one. */
export { default } from './Stage_1';
