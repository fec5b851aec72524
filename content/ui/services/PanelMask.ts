import { mask, root } from '../../kit';

export default root([mask('dusk')]);
