/*
 * Shows the shared character list with one more button at the top right.
 */
import { feature, group } from '../../kit';
import { roleList } from './roleList';

export default roleList({
  corner: [group({ right: 0, top: 0 }, [feature('quest', '绘卷', { name: 'buttonToRoleEmaki', x: -54, y: 66 })])],
});
