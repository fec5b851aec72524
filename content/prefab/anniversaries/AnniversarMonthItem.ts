/*
 * Exports what choice makes from the names "btnMonth" and "labelMonth".
 */
import { choice } from '../../ui/anniversaries/choices';

export default choice('btnMonth', 'labelMonth');
