import { mirrorCrack } from './mirrorCrack';

export default mirrorCrack(1);
