/** In content/houses/scenes, things themselves define which puzzle they offer. */
export { tipRows as default } from '../houses/tags';
