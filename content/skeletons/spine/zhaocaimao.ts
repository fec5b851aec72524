export { cat as default } from '../../animals/cat/cat';
