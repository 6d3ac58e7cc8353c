export type PhotoSource = 'camera' | 'gallery';

/** A photo that needs neither scaling nor a quality is handed over as the phone holds it. */
export type PhotoSize = {
  /** From 0 to 1. */
  quality?: number;
  maxWidth?: number;
  maxHeight?: number;
};

export type Photo = {
  /** The app's own copy. */
  uri: string;
  /** Name and type fit the copy's content. */
  name: string;
  type: string;
  /** The type of the file that the leader picked. */
  pickedType: string;
  /** In milliseconds; only a browser knows it. */
  modifiedAt?: number;
};

export type PickResult =
  | { kind: 'photo'; photo: Photo }
  | { kind: 'cancelled' }
  /** With `pickedType` where a file was picked, but couldn't be read. */
  | { kind: 'failed'; message: string; pickedType?: string };

export type PhotoRequest = PhotoSize & {
  source: PhotoSource;
  /** Where the photo belongs, should the app be ended meanwhile: see `takeLeftBehind`. */
  slot?: string;
};

export type PickedFile = Pick<Photo, 'uri' | 'name' | 'type'>;

/** Without an id it stands for the whole library. */
export type PhotoAlbum = { id?: string; title: string; count: number };

export type AlbumEntry = { info: PhotoAlbum; thumbnailUri: string };

export type Photos = {
  /** Never fails. The caller asks for the permission. Camera photos don't enter the gallery. */
  pick(request: PhotoRequest): Promise<PickResult>;
  /**
   * Only on Android, which may end the app behind the camera: the photo that was taken then, with
   * its slot. What an ended app has left besides is deleted.
   */
  takeLeftBehind?(size: PhotoSize): Promise<{ slot: string; picked: PickResult } | undefined>;
  /** Nothing after a cancel or an error. The caller asks for the permission. */
  pickVideo(source: PhotoSource): Promise<Pick<Photo, 'uri' | 'name'> | undefined>;
  /** The albums that hold photos. It needs the permission "photos". A browser has none. */
  albums(): Promise<AlbumEntry[]>;
  /** The newest first, as the phone holds them. */
  photosOf(album: PhotoAlbum): Promise<PickedFile[]>;
  /** Only where there are no albums: a file dialog for several photos. */
  pickSeveral?(): Promise<PickedFile[]>;
  /** Removes the app's copy. Never fails. */
  discard(photo: Pick<Photo, 'uri'>): void;
};
