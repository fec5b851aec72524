/** Pictures that replace those of the table; lists count from 1. Currently no part needs one. */
export default {};
