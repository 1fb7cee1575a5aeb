/** Wide enough for a form, narrow enough for the eye on a tablet. */
export const MAX_COLUMN_WIDTH = 480;
