/** The chips of the princess who loves balls. */
import { chipOffer } from '../chips/chipOffer';

export default chipOffer({ role: 36, chip: 'dcgz_chip', words: '别离开\n和我一起玩耍吧！' });
