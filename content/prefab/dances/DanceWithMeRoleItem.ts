/** A character who can dance with a partner. */
import performer from '../runway/FashionshowRoleItem';

export default performer;
