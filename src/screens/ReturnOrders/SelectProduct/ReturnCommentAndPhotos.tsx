/*
 * Shows the comment box and the photo grid that a return reason can require, with headings and
 * limits taken from the product record. The parent owns the comment text and receives the photo
 * addresses and the upload state through callbacks. Before a photo is picked, `mayPick` settles
 * the permission for its source.
 */
import { uploadImage } from '@/api/media';
import type { RvpOrderItem } from '@/api/records/orderDetails';
import { PhotoGrid } from '@/components/photos/PhotoGrid';
import { TextBox } from '@/components/ui/forms/TextBox';
import { Typography } from '@/components/ui/text/Typography';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import type { PhotoSource } from '@/platform/photos/types';

const PHOTO_SIZE = { quality: 0.4, maxHeight: 2048 };

/**
 * Every source but the camera needs the storage permission. After 'never_ask_again' the system
 * shows no prompt any more, so an alert offers the settings. The answer does not wait for that
 * alert: this attempt is refused, and the user has to pick again.
 */
async function mayPick(source: PhotoSource) {
  const isCamera = source === 'camera';
  const answer = await permissions.request(isCamera ? 'camera' : 'storage');
  if (answer === 'never_ask_again') {
    // The catch keeps a failure to open the settings from becoming an unhandled rejection.
    const openSettings = () => void permissions.openSettings().catch(() => {});
    showAlert(
      'Permissions denied',
      `Please grant us ${isCamera ? 'Camera' : 'File'} access to continue`,
      [{ text: 'Go to settings', onPress: openSettings }, { text: 'Cancel' }],
      { cancelable: true },
    );
  }
  return answer === 'granted';
}

type Props = {
  rvpData: RvpOrderItem;
  commentRequired: boolean;
  imageRequired: boolean;
  commentText: string;
  setCommentText: (text: string) => void;
  setUploadedImage: (urls: string[]) => void;
  onUploadingChange: (isUploading: boolean) => void;
};

/** What a reason may ask for. Hidden again, both keep what they hold. */
export function ReturnCommentAndPhotos({ rvpData, ...props }: Props) {
  // The text box is removed when not required, but its text lives in the parent. The grid stays
  // mounted and is only told to hide. A text length of 0 or null means no limit.
  return (
    <>
      {props.commentRequired && (
        <>
          <Typography variant="subtitle_16">{rvpData.comment_heading_text}</Typography>
          <TextBox
            aria-label={rvpData.comment_heading_text ?? undefined}
            placeholder={rvpData.comment_placeholder_text ?? undefined}
            maxLength={rvpData.comment_text_length || undefined}
            value={props.commentText}
            onChangeText={props.setCommentText}
          />
        </>
      )}
      <PhotoGrid
        isHidden={!props.imageRequired}
        heading={<Typography variant="subtitle_16">{rvpData.select_images_text}</Typography>}
        limit={rvpData.max_image_count}
        size={PHOTO_SIZE}
        mayPick={mayPick}
        upload={uploadImage}
        failureText="Error with uploading image"
        onChange={props.setUploadedImage}
        onUploadingChange={props.onUploadingChange}
      />
    </>
  );
}
