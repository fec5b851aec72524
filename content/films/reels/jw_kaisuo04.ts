import { lastLockOpens } from './mirrorLocks';

export default lastLockOpens();
