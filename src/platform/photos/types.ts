/** A picture on this device, already reduced. */
export interface Photo {
  uri: string;
  width: number;
  height: number;
  /** Bytes. */
  fileSize: number;
  type: string;
  fileName: string;
}
