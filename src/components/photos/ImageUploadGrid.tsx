import { uploadMediaImage } from '@/api/media';

import { Label } from './Label';
import { PhotoGrid, type PhotoGridProps } from './PhotoGrid';
import { requestCameraStoragePermissions } from './requestCameraStoragePermissions';

const SIZE = { maxWidth: 700, maxHeight: 500, quality: 0.4 };

type Props = Pick<PhotoGridProps, 'uploaded' | 'isHidden' | 'onUploadingChange'> & {
  formItem?: { label?: string | null } | null;
  onSubmit: PhotoGridProps['onChange'];
};

/** The photo field of a support form. */
export function ImageUploadGrid({ formItem, onSubmit, ...rest }: Props) {
  return (
    <PhotoGrid
      {...rest}
      heading={<Label label={formItem?.label} type="images" />}
      size={SIZE}
      mayAsk={() => requestCameraStoragePermissions().then(() => true)}
      upload={uploadMediaImage}
      failureText="error with uploading image"
      onChange={onSubmit}
    />
  );
}
