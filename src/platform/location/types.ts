export type Coordinates = { latitude: number; longitude: number };

export type DeviceLocation = {
  getCurrentPosition(): Promise<Coordinates>;
};
