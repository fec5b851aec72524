import { lockOpens } from './mirrorLocks';

export default lockOpens(3);
