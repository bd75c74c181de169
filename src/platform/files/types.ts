export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** Picked pictures on their way to the server. */
export interface Files {
  /** Hexadecimal, in lower case. */
  md5(uri: string): Promise<string>;
  /** Puts the bytes unchanged, with exactly these headers, and gives the status. Only an address that cannot be reached rejects. */
  upload(uri: string, address: string, headers: Record<string, string>): Promise<number>;
  append(form: FormData, field: string, file: LocalFile): Promise<void>;
}
