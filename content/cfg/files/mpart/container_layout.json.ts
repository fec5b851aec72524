/** Where the nails are, by shape. */
export { containerLayouts as default } from '../../../manicure/parts';
