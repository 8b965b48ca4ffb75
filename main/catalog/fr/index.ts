/** French is the default language, and the shape that the other three are checked against. */
export const fr = {};

export type Dictionary = typeof fr;
