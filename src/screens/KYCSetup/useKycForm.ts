/*
 * Holds the state of the KYC form and runs its work. The service's record is loaded first, then
 * the copies on the device are merged in, and valuesOf combines record and entries on each render.
 * Uploads, deletions and the submit pass through perform, which names the work under one shared
 * guard.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_KYC } from '@/analytics/eventGroups';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { useLoad } from '@/behaviour/useLoad';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { photos } from '@/platform/photos';
import type { Photo } from '@/platform/photos/types';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { openLocalCopies } from './localCopies';
import {
  type ItemName,
  kycRecordOf,
  notHandedIn,
  type PhotoName,
  type Values,
  valuesOf,
} from './papers';
import { pickPaperPhoto, takePhotoLeftBehind } from './pickPaperPhoto';
import { handIn, isPhotoDeleted, loadRecord, uploadKycPhoto } from './requests';

const NO_RECORD = kycRecordOf([]);

/** A photo's name stands for its deletion. */
type Work = 'upload' | 'submit' | PhotoName;

export function useKycForm() {
  const { navigate } = useAppNavigation();
  // The initializer runs once, so the copies stay tied to the token held when the form opened.
  const [copies] = useState(openLocalCopies);
  const [entered, setEntered] = useState<Values>({});
  const [isHandedIn, setHandedIn] = useState(false);
  const [lastWork, setLastWork] = useState<Work>();
  // One guard for all three: a photo must not be handed in while it is being deleted.
  const { run, isBusy } = useOneAtATime();

  const load = useLoad(() => loadRecord().then((data) => ({ data }), tellIfUntold));
  const record = load.data ?? NO_RECORD;
  const values = valuesOf(record, entered);

  const goHome = useEffectEvent(() => navigate('Home'));
  useEffect(() => {
    if (load.hasFailed) goHome();
  }, [load.hasFailed]);

  const enter = (name: ItemName, value: string) => setEntered((now) => ({ ...now, [name]: value }));

  // The name is set inside run, so it changes only when the work really starts.
  const perform = (work: Work, steps: () => Promise<void>) =>
    run(() => {
      setLastWork(work);
      return steps();
    });

  async function upload(name: PhotoName, photo: Photo) {
    await perform('upload', async () => {
      const url = await uploadKycPhoto(photo);
      if (!url) return;
      copies.keepPhoto(name, url);
      enter(name, url);
    });
    // The file is needed until the upload has ended, and is discarded even when no address came
    // back.
    photos.discard(photo);
  }

  // Waits for the record, because notHandedIn compares the copies with it. Whatever was entered
  // meanwhile wins over a stored copy.
  const resume = useEffectEvent(() => {
    void copies
      .read()
      .then((kept) => setEntered((now) => ({ ...notHandedIn(record, kept), ...now })));
    void takePhotoLeftBehind((name, photo) => void upload(name, photo));
  });
  const isLoaded = load.data !== undefined;
  useEffect(() => {
    if (isLoaded) resume();
  }, [isLoaded]);

  async function remove(name: PhotoName) {
    if (!(await isPhotoDeleted(values[name] ?? ''))) return;
    copies.remove(name);
    // An empty string, not undefined: valuesOf would take an undefined proof for a "yes" where no
    // answer was entered.
    enter(name, '');
  }

  async function submit() {
    const sent = await handIn(values, (fresh) => load.update(() => fresh));
    if (!sent) return;
    // Comes first after success, so that no later write brings a copy back.
    copies.endAsHandedIn();
    setHandedIn(true);
    trackEvent(PL_KYC.KYC_SUBMIT);
    // When the papers were found to be in already, handIn has put the fresh record in place, so no
    // reload is needed.
    if (!sent.found) load.reload();
  }

  return {
    record,
    values,
    copies,
    isLoading: load.isLoading,
    work: isBusy ? lastWork : undefined,
    isHandedIn,
    enter,
    addPhoto(name: PhotoName) {
      // A number that is still being typed gets its check, and its copy, first.
      Keyboard.dismiss();
      void pickPaperPhoto(name, (photo) => void upload(name, photo));
    },
    removePhoto: (name: PhotoName) => void perform(name, () => remove(name)),
    submit: () => void perform('submit', submit),
  };
}

export type KycForm = ReturnType<typeof useKycForm>;
