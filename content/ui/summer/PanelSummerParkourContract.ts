/*
 * Fills the shared chip offer with one role, chip and question.
 */
import { chipOffer } from '../chips/chipOffer';

export default chipOffer({ role: 34, chip: 'pwjsb_chip', words: '你相信光吗？\n要不要和我缔结契约？' });
