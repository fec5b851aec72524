/** Pictures that stand in for those of the table; lists count from 1. No part needs one today. */
export default {};
