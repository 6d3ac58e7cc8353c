/*
 * Exercises photo upload and the hand-over to the phone's other apps. The upload grid reports back
 * through two callbacks, which feed the line of text under it; the triggers keep no state and
 * answer, where they answer at all, with a toast.
 */
import { useState } from 'react';

import { ImageUploadGrid } from '@/components/photos/ImageUploadGrid';
import { hasWhatsAppOrAlert } from '@/components/sharing/hasWhatsApp';
import { Typography } from '@/components/ui/text/Typography';
import { contacts } from '@/platform/contacts';
import { dial } from '@/platform/dialler';
import { mapsApp } from '@/platform/mapsApp';
import { showShortToast } from '@/platform/toast';

import { Specimen } from '../Specimen';
import { Trigger } from '../Trigger';
import { useSample } from '../useSample';

const PLACE = { lat: 28.4646, lng: 77.0299 };

/**
 * Both outcomes end in a toast: the number of entries read, or the error's message. The second
 * argument of `then` handles a failed read, so the press leaves no rejection from it unhandled.
 */
const countContacts = () =>
  contacts.read().then(
    ({ length }) => showShortToast(`${length} numbers`),
    (error: Error) => showShortToast(error.message),
  );

/**
 * A false answer stops at `&&`, so no "Installed" toast follows.
 */
const lookForWhatsApp = async () => (await hasWhatsAppOrAlert()) && showShortToast('Installed');

export function Device() {
  const label = useSample()('productPhotos');
  // Replaced as a whole by what the grid submits, so the count is that of the latest list and not
  // a running sum.
  const [urls, setUrls] = useState<string[]>([]);
  const [isUploading, setUploading] = useState(false);

  return (
    <>
      <Specimen name="ImageUploadGrid">
        <ImageUploadGrid formItem={{ label }} onSubmit={setUrls} onUploadingChange={setUploading} />
        <Typography variant="caption_2">
          {isUploading ? 'Uploading' : `${urls.length} uploaded`}
        </Typography>
      </Specimen>
      <Specimen name="The phone's other apps: see the phone page's outbox" row>
        <Trigger name="Dial" onPress={() => dial('9876543210')} />
        <Trigger name="Read contacts" onPress={countContacts} />
        <Trigger name="Show place" onPress={() => mapsApp.showPlace(PLACE)} />
        <Trigger name="Directions" onPress={() => mapsApp.showDirections(PLACE)} />
        <Trigger name="WhatsApp?" onPress={lookForWhatsApp} />
      </Specimen>
    </>
  );
}
