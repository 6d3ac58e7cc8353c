import { File } from 'expo-file-system';

import { files } from '../files';
import { describeFile } from '../files/naming';
import type { UploadFormOf } from './types';

const ASSUMED_TYPE = 'image/jpeg';

async function onDevice(uri: string) {
  if (uri.startsWith('data:')) return files.download(uri, 'upload', ASSUMED_TYPE);
  if (!/^(file|content):/.test(uri)) throw new Error('Only a file on the phone can be uploaded.');
  return { uri, ...describeFile('upload', new File(uri).type, ASSUMED_TYPE) };
}

export const uploadFormOf: UploadFormOf = async (field, { uri, name, type }) => {
  const file = await onDevice(uri);
  const part = { uri: file.uri, name: name || file.name, type: type || file.type };
  const form = new FormData();
  // React Native's form takes the file's address in place of its content.
  form.append(field, part as unknown as Blob);
  return form;
};
