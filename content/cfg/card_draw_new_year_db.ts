export { newYearPacks as default } from '../cards/packs';
