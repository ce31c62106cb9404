/** Pixels that a large picture has for one unit of the screen where a phone asks for it. All other pictures have two. */
export const PHONE_SCALE = 1.25;

/** They fill the screen, or stand on it by the dozen. Capitals also stand somewhere in a larger size. */
const LARGE =
  /^(map\/[\w-]+\/|uibg\/|art\/(scene\/|citybuild\/|warbuild\/(?!capital)|card\/[\w-]+-full\b|loginLogo\/(bg|login)\d|(journey|login)\/(war-)?(sky|heaven|peaks|grove|road|ground)\b))/;

/** Whether phones ask for fewer pixels of the picture at a path. */
export const isLarge = (path: string): boolean => LARGE.test(path);
