/** The nodes of all houses and stages. */
export { sceneRecords as default } from '../../houses/scenes';
