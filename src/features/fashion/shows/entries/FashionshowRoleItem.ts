import { PerformerItem } from '../../../../hub/cast/PerformerItem';

/** A character in the list of those who can take part. */
export class FashionshowRoleItem extends PerformerItem {}
