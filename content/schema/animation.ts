// The files of animations on the content server, beside their pictures.

/** PATH.json: the frames in PATH.png, in the order in which they are shown. */
export interface FrameSheet {
  SubTexture: SheetFrame[];
}

export interface SheetFrame {
  /** The clip's name; what follows a "|" only tells its frames apart. */
  name: string;
  /** In pixels, from the upper left corner. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** The point of the frame that stands where the node stands, 0 to 1 from the lower left corner. */
  anchorx: number;
  anchory: number;
  scalex?: number;
  scaley?: number;
}

/** PATH/skeleton.json: pictures on moving bones. Its pages are PATH/skeleton.png, skeleton2.png and so on. */
export interface SkeletonFile {
  /** Each stands below its parent. */
  bones: BoneForm[];
  /** From back to front. */
  slots: SlotForm[];
  animations: Record<string, AnimationForm>;
  /** Where the pictures lie: the name of a page, then "NAME X Y WIDTH HEIGHT" a line, in pixels. */
  z: string;
  /** How many pages there are, when it is more than one. */
  p?: number;
}

/** Places count from the parent bone, y up, degrees clockwise. */
export interface PlaceForm {
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface BoneForm extends PlaceForm {
  name: string;
  parent?: string;
}

/** A picture on a bone. */
interface SlotForm extends PlaceForm {
  name: string;
  bone: string;
  picture?: string;
  opacity?: number;
}

/** Second and value, in the order of time. Numbers change evenly from one to the next. */
export type Track<Value = number> = [second: number, value: Value][];

export interface AnimationForm {
  seconds: number;
  /** By bone: what takes the place of its own values. */
  bones?: Record<string, { [Field in keyof PlaceForm]?: Track }>;
  slots?: Record<string, { opacity?: Track; picture?: Track<string> }>;
}
