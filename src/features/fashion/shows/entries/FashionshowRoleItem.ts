import { PerformerItem } from '../../../../hub/cast/PerformerItem';

/** A character in the list of those who can take part. Its view file has the name of this class. */
export class FashionshowRoleItem extends PerformerItem {}
