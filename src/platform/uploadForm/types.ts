/** A file on the device, or a data address. What is left out is taken from the file. */
export type FileToUpload = { uri: string; name?: string | null; type?: string | null };

/** A multipart form whose one field holds the file. Fails for an address on the web. */
export type UploadFormOf = (field: string, file: FileToUpload) => Promise<FormData>;
