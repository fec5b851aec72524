export { usualPacks as default } from '../cards/packs';
