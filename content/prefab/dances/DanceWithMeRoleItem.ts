/** A character who can dance with a partner. */
export { default } from '../runway/FashionshowRoleItem';
