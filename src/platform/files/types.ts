export type LocalFile = {
  /** Where the device holds it. */
  uri: string;
  name: string;
  /** Its media type. */
  type: string;
  /** The address it came from. */
  source: string;
};

/** Hears the share received, from 0 to 1, where the source names its size. */
export type OnProgress = (share: number) => void;

export type Files = {
  /**
   * Brings a web address, a captured view's file or a data address onto the device, as `name` with
   * its type's ending. `assumedType` holds where the source names none. Fails for a refused address.
   */
  download(
    address: string,
    name: string,
    assumedType: string,
    onProgress?: OnProgress,
  ): Promise<LocalFile>;
  /**
   * Puts a picture (base64, or a data address) among the phone's pictures, under `name` as a plain
   * file name. Fails when it could not be saved. A browser downloads it, and knows only the twins it saved.
   */
  savePicture(name: string, picture: string): Promise<'saved' | 'exists'>;
};
