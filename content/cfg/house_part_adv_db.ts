/** In content/houses/scenes, things themselves define that an ad unlocks them. */
export { adRows as default } from '../houses/tags';
