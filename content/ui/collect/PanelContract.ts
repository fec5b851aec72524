/*
 * Shows the shared character list with a cancel button above the others.
 */
import { button } from '../../kit';
import { roleList } from './roleList';

export default roleList({ buttons: [button('取消', { name: 'buttonCancel', tone: 'lilac', size: 'small', y: -70 })] });
