/*
 * Builds a pickup ticket in one `draft`: type, reason, quantity, comment, photos and pickup day.
 * The chosen type decides which reasons are listed, and the chosen reason decides whether a
 * comment or photos are required and whether Submit appears at all. Submitting asks for a pickup
 * day first if one is lacking, then sends the draft through `useSendTicket`. Its success message
 * opens the closing dialog.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RvpOrderItem } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { PickupDaySheet } from '@/components/orders/PickupDaySheet';
import { Button } from '@/components/ui/buttons/Button';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { AlertModal } from '@/components/ui/modals/AlertModal';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ReturnOrdersTexts } from '../hindi';
import { ReturnCommentAndPhotos } from './ReturnCommentAndPhotos';
import { ReturnedProduct } from './ReturnedProduct';
import { type Draft, firstDraftOf, lacksPickupDay, offeredTypesOf } from './ticket';
import { useSendTicket } from './useSendTicket';

/** Until what a reason asks for has been laid out. */
const LAYOUT_MS = 100;

/** By then the page has scrolled to its end. */
const SCROLLED_AFTER_MS = 700;

type Props = { rvpData: RvpOrderItem; scrollToBottom: () => void };

export function ReturnPickupForm({ rvpData, scrollToBottom }: Props) {
  const t = useT();
  const unlessSending = useUnlessSending();
  // The product is read for the first draft only. A later `rvpData` would not reset it, so the
  // parent gives each product its own key.
  const [draft, setDraft] = useState(() => firstDraftOf(rvpData));
  // An upload under way disables Submit, as the draft would not hold that photo yet.
  const [isUploading, setUploading] = useState(false);
  const [asksForDay, setAsksForDay] = useState(false);
  const { send, isBusy, success, finish } = useSendTicket(rvpData);
  // Merging into the latest draft, not the rendered one, keeps both of two changes made before the
  // next render.
  const change = (fields: Partial<Draft>) => setDraft((now) => ({ ...now, ...fields }));

  const types = offeredTypesOf(rvpData);
  // Choosing another type also sets the reason to '', so a reason of the former type cannot stay
  // selected under the new one.
  const reasons = recordsIn(types.find(({ key }) => key === draft.type)?.reasons);
  const reason = reasons.find(({ key }) => key === draft.reason);
  const needsComment = !!reason?.comment_mandatory;
  const needsPhoto = !!reason?.images_mandatory;
  // A comment of spaces alone counts as missing. Neither rule applies if the reason does not ask
  // for it, so hidden leftovers never block the button.
  const isIncomplete =
    (needsComment && !draft.comment.trim()) || (needsPhoto && draft.photos.length === 0);

  // The type is part of the value because two types may use the same reason key; the reason alone
  // would then look already shown.
  const choice = `${draft.type} ${draft.reason}`;
  /** The choice after which the page has scrolled to its end. */
  const [shownFor, setShownFor] = useState<string>();
  // The parent passes a new function on each render. As an effect event it is called in its latest
  // form without being a dependency, so a render does not restart the timers.
  const showEnd = useEffectEvent(scrollToBottom);
  // Both timers start together: the scroll begins after 100 ms and the reasons unlock at 700 ms,
  // 600 ms later. Until then `shownFor` differs from `choice` and the list is disabled. A changed
  // choice or an unmount cancels both, so an older choice cannot unlock the list.
  useEffect(() => {
    if (!draft.reason) return;
    const scrolls = setTimeout(() => showEnd(), LAYOUT_MS);
    const stands = setTimeout(() => setShownFor(choice), SCROLLED_AFTER_MS);
    return () => {
      clearTimeout(scrolls);
      clearTimeout(stands);
    };
  }, [draft.reason, choice]);

  // The button and the day sheet share this function. Without a needed day the first call opens
  // the sheet; the sheet's own call, made once the day is in the draft, goes on to `send`.
  const submit = () => (lacksPickupDay(rvpData, draft) ? setAsksForDay(true) : send(draft));

  return (
    <>
      <ReturnedProduct
        item={rvpData}
        quantity={draft.quantity}
        onChange={unlessSending((quantity) => change({ quantity }))}
      />
      <View style={styles.fields}>
        <RadioOptionList
          radioOptions={types.map(({ key, cta_text }) => ({
            key: key ?? '',
            text: cta_text ?? '',
          }))}
          default={draft.type}
          setSelectedOption={(type) => type !== draft.type && change({ type, reason: '' })}
          radionButtonContainerStyle={styles.types}
          buttonContainerStyle={styles.type}
          buttonContainerBorder={styles.undivided}
        />
        <View>
          <Typography variant="subtitle_16">{rvpData.choose_return_reason_text}</Typography>
          {/* The list keeps its own mark, so each type has a list of its own. */}
          <RadioOptionList
            key={draft.type}
            radioOptions={reasons.map(({ key, text, label, subTitle }) => ({
              key: key ?? '',
              text: text || label || '',
              subTitle: subTitle ?? '',
            }))}
            // While the page scrolls, another reason comes under the finger.
            disabled={!!draft.reason && choice !== shownFor}
            setSelectedOption={(key) => change({ reason: key })}
          />
        </View>
        <ReturnCommentAndPhotos
          rvpData={rvpData}
          commentRequired={needsComment}
          imageRequired={needsPhoto}
          commentText={draft.comment}
          setCommentText={(comment) => change({ comment })}
          setUploadedImage={(photos) => change({ photos })}
          onUploadingChange={setUploading}
        />
        {reason && (
          <Button
            btnText={ReturnOrdersTexts.submit}
            buttonWidth="100%"
            height={56}
            borderRadius={10}
            disabled={isIncomplete || isUploading}
            isSubmitting={isBusy}
            disallowClickWhileSubmitting
            containerStyle={styles.submit}
            onPress={submit}
          />
        )}
      </View>
      <PickupDaySheet
        visible={asksForDay}
        pickupDays={rvpData.possible_pickup_days}
        selpickupDate={draft.pickupDay}
        setSelPickupDate={(pickupDay) => change({ pickupDay })}
        onPress={submit}
        setShowModal={() => setAsksForDay(false)}
      />
      <AlertModal
        visible={!!success}
        heading={success?.heading_text}
        message={success?.message_text}
        buttons={[{ text: success?.cta_text || t('common/ok'), color: colors.primary }]}
        onPress={finish}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  types: { flexDirection: 'row', flexWrap: 'wrap' },
  type: { width: '50%' },
  undivided: { borderBottomWidth: 0 },
  submit: { marginTop: 12 },
});
