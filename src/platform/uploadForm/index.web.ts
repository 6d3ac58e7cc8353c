import { describeFile } from '../files/naming';
import type { UploadFormOf } from './types';

export const uploadFormOf: UploadFormOf = async (field, { uri, name, type }) => {
  if (!/^(blob|data):/.test(uri)) throw new Error('Only a file on the phone can be uploaded.');
  const content = await (await fetch(uri)).blob();
  const own = describeFile('upload', type || content.type, 'image/jpeg');
  const form = new FormData();
  form.append(field, new File([content], name || own.name, { type: own.type }));
  return form;
};
