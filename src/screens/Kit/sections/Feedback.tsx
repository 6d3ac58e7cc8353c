/*
 * Opens the app's alerts, toasts, modals and menus from small triggers. A single `open` value
 * names the modal on show, so opening one closes another, and `close` clears it. Alerts and toasts
 * go through calls of their own and leave `open` as it is, which lets an alert appear while a
 * modal stays up. The modals stay in the tree and are switched by `visible` or `loading`.
 */
import { useState } from 'react';

import { useAlert } from '@/behaviour/useAlert';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { Icon } from '@/components/ui/icons/Icon';
import { AlertModal } from '@/components/ui/modals/AlertModal';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Dialog } from '@/components/ui/modals/Dialog';
import { PopupMenu } from '@/components/ui/modals/PopupMenu';
import { SuccessModal } from '@/components/ui/modals/SuccessModal';
import { Typography } from '@/components/ui/text/Typography';
import { showLongToast, showShortToast, showToast } from '@/platform/toast';
import { colors } from '@/theme/colors';

import { Specimen } from '../Specimen';
import { Trigger } from '../Trigger';
import { useSample } from '../useSample';

/**
 * `as const` keeps the literal names, from which the type of `open` is derived. A name added here
 * gets a trigger at once, but shows nothing until a modal below compares `open` with it.
 */
const MODALS = ['Dialog', 'BottomSheet', 'AlertModal', 'SuccessModal'] as const;
const OVERLAY_MS = 1500;

export function Feedback() {
  const sample = useSample();
  // Undefined means that nothing is open. The overlay is a separate member because its trigger
  // must also start a timer.
  const [open, setOpen] = useState<(typeof MODALS)[number] | 'overlay'>();
  const close = () => setOpen(undefined);

  const title = sample('askCancel');
  const subTitle = sample('customerIsTold');
  const done = sample('cancelled');
  const onOkay = () => showShortToast(done);
  const [ask] = useAlert({ title, subTitle, onOkay });
  // Same text and same handler as `ask`, but without a cancel button or another way out, which
  // leaves okay as the answer.
  const [insist] = useAlert({ title, subTitle, onOkay, cancelable: false, showCancel: false });

  // LoadingOverlay is given no close handler, so the timer has to take it down, 1500 ms after the
  // press.
  function showOverlay() {
    setOpen('overlay');
    setTimeout(close, OVERLAY_MS);
  }

  // Shared by Dialog and BottomSheet, so the two can be compared with equal content. The footer
  // calls `ask` without `close`, which puts the alert on top of the open modal.
  const frame = {
    title,
    onClose: close,
    children: <Typography variant="body_text_3">{subTitle}</Typography>,
    footer: <Trigger name="Alert above it" onPress={ask} />,
  };

  return (
    <>
      <Specimen name="useAlert" row>
        <Trigger name="Cancelable" onPress={ask} />
        <Trigger name="Not cancelable" onPress={insist} />
      </Specimen>
      <Specimen name="Toasts" row>
        <Trigger name="Short toast" onPress={onOkay} />
        <Trigger name="Long toast" onPress={() => showLongToast(`${done}. ${subTitle}`)} />
        <Trigger name="info" onPress={() => showToast('info', subTitle)} />
        <Trigger name="success" onPress={() => showToast('success', done)} />
        <Trigger name="success2" onPress={() => showToast('success2', done, 3500, 'top')} />
      </Specimen>
      <Specimen name="Modals" row>
        {MODALS.map((name) => (
          <Trigger key={name} name={name} onPress={() => setOpen(name)} />
        ))}
        <Trigger name="LoadingOverlay" onPress={showOverlay} />
      </Specimen>
      <Specimen name="PopupMenu" row>
        <PopupMenu label="Menu" entries={[{ text: sample('delete'), icon: 'trash', onPress: ask }]}>
          <Icon name="more" />
        </PopupMenu>
        <PopupMenu entries={[{ text: done }, { text: subTitle }]}>
          <Typography variant="body_text_3">{sample('packets')}</Typography>
        </PopupMenu>
      </Specimen>

      <Dialog visible={open === 'Dialog'} {...frame} />
      <BottomSheet visible={open === 'BottomSheet'} {...frame} />
      <AlertModal
        visible={open === 'AlertModal'}
        heading={title}
        message={subTitle}
        buttons={[
          { text: sample('no'), isApi: false },
          { text: sample('yes'), color: colors.primary },
        ]}
        onPress={onOkay}
        setShowModal={close}
      />
      <SuccessModal visible={open === 'SuccessModal'} message={done} onPress={close} />
      <LoadingOverlay loading={open === 'overlay'} />
    </>
  );
}
