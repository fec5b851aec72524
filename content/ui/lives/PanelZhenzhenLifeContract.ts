/*
 * Asks for the contract through chipOffer; the chip matches the slots of PanelZhenZhenLife.
 */
import { chipOffer } from '../chips/chipOffer';

export default chipOffer({ role: 35, chip: 'smttzz_chip', words: '你愿意一直陪我练习钢琴吗？' });
