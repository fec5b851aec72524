/** Builds "res/cfg/cinema": one script for each story of content/stories. */
import { CINEMA_LIST, cinemaFile } from '../../src/scripts/cinema/constants';
import { Output } from '../pipeline/output';
import { fault } from '../pipeline/sources';
import { allStories, checkMotions } from '../stories/all';

const output = new Output('stories');
const stories = await allStories();
for (const text of await checkMotions(stories)) fault(text);
for (const { id, rows } of stories) output.write(cinemaFile(id), JSON.stringify(rows));
output.write(CINEMA_LIST, JSON.stringify(stories.map(({ id }) => id).sort()));
output.finish();
