/** Where the pictures of single parts are. Those of all others follow from their type. */
export { partLayouts as default } from '../../../manicure/parts';
