/** A picture on this device, already reduced. */
export interface Photo {
  /** In a browser it lives as long as the page: a post may still be on its way when its editor has closed. */
  uri: string;
  width: number;
  height: number;
  /** Bytes. */
  fileSize: number;
  type: string;
  fileName: string;
}

export interface PhotoOptions {
  maxWidth: number;
  maxHeight: number;
  /** From 0 to 1. */
  quality?: number;
  frontCamera?: boolean;
}

/** The device's camera and its pictures. Null is a change of mind; nothing is saved among the patient's own pictures. */
export interface Photos {
  /** Whether the patient must have allowed the camera before `take`, which does not ask for it. */
  readonly needsPermission: boolean;
  take(options: PhotoOptions): Promise<Photo | null>;
  choose(options: PhotoOptions): Promise<Photo | null>;
}
