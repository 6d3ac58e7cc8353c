/** A store of texts under text keys. Every call may fail. */
export type TextStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

export type DeviceStores = { plain: TextStore; secret: TextStore };
