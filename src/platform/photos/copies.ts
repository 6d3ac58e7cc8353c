import { Directory, File, Paths } from 'expo-file-system';

const PICKED = 'ImagePicker';
const SCALED = 'ImageManipulator';

function copiesIn(folder: string) {
  const directory = new Directory(Paths.cache, folder);
  return directory.exists ? directory.list().filter((entry) => entry instanceof File) : [];
}

/** The photo that the camera has put down since then. A cancelled one leaves an empty file. */
export const photoTakenSince = (time: number) =>
  copiesIn(PICKED).find(({ size, lastModified }) => size > 0 && (lastModified ?? 0) >= time);

export function discard({ uri }: { uri: string }) {
  try {
    new File(uri).delete();
  } catch {
    // It is gone already.
  }
}

/** Removes the app's copies of all photos that were picked, or only of those from before. */
export const discardCopies = (before = Infinity) =>
  [...copiesIn(PICKED), ...copiesIn(SCALED)]
    .filter(({ lastModified }) => (lastModified ?? 0) < before)
    .forEach(discard);
