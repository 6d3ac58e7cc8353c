import { Image } from 'expo-image';

/** In pixels. It loads the picture into the cache from which it is then drawn. */
export async function pictureSize(address: string) {
  const picture = await Image.loadAsync(address);
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
