import * as dates from './dates';
import * as dumps from './dumps';
import * as lists from './lists';
import { Mathf } from './Mathf';
import * as nodes from './nodes';
import * as packing from './packing';
import * as picks from './picks';
import * as pictures from './pictures';
import * as requests from './requests';
import * as texts from './texts';

/** The game's bag of general functions. Each file beside this one holds those of a topic. */
export const Tools = {
  ...dates,
  ...dumps,
  ...lists,
  ...nodes,
  ...packing,
  ...picks,
  ...pictures,
  ...requests,
  ...texts,
  swap: Mathf.swap,
};
