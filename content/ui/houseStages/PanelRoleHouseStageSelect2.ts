/** The cases of the detectives, chapter by chapter. */
import { selectPage } from './selectPage';

export default selectPage({ title: '穿越谜案', width: 548 });
