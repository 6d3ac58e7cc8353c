import { Image } from 'expo-image';

/** In pixels. Whoever draws the picture only then has it loaded once, by the library that keeps it. */
export async function pictureSize(address: string) {
  const picture = await Image.loadAsync(address);
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
