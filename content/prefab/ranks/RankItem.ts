import { rankRow } from './rankRow';

export default rankRow('res/ui/kit/star_on.png');
