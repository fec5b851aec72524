/** Where the nails lie, by shape. */
export { containerLayouts as default } from '../../../manicure/parts';
