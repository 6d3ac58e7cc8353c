/*
 * Draws one field of a support form, chosen by the item's `inputType`, and hands each change up
 * through `onAnswer`. It keeps no answer of its own: the parent holds it and passes it back as
 * `answer`. The text kinds share one set of props, the picture grid works with an array, and plain
 * text only shows its content.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FormAnswers, SupportFormItem } from '@/api/records/support';
import { ImageUploadGrid } from '@/components/photos/ImageUploadGrid';
import { Label } from '@/components/photos/Label';
import { TextBox } from '@/components/ui/forms/TextBox';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { SupportTreeTexts } from '../hindi';
import { PHONE_DIGITS } from './formRules';

/**
 * Without `as const`, 'center' would widen to `string` and no longer fit a prop that takes a fixed
 * set of words.
 */
const ONE_LINE = { lines: 1, multiline: false, textAlignVertical: 'center' } as const;

type Props = {
  item: SupportFormItem;
  answer: FormAnswers[string] | undefined;
  onAnswer: (answer: FormAnswers[string]) => void;
  onUploadingChange: (isUploading: boolean) => void;
};

function Labelled({ label, children }: PropsWithChildren<Pick<SupportFormItem, 'label'>>) {
  return (
    <View style={styles.field}>
      {!!label && <Label label={label} />}
      {children}
    </View>
  );
}

/** Every kind of field but the buttons. */
export function FormField({ item, answer, onAnswer, onUploadingChange }: Props) {
  const t = useT();
  const { label } = item;
  const typeHere = t('components/DeleteCXModal/typeHere');
  // An answer that isn't text, such as a list of pictures, shows as an empty box. A field without
  // a label takes the general hint as its spoken name, so that a screen reader still has something
  // to say.
  const typing = {
    'aria-label': label || typeHere,
    value: typeof answer === 'string' ? answer : '',
    onChangeText: onAnswer,
  };

  switch (item.inputType) {
    case 'input':
      return (
        <Labelled label={label}>
          <TextBox {...typing} {...ONE_LINE} style={styles.underlined} />
        </Labelled>
      );
    case 'textarea':
      return (
        <Labelled label={label}>
          <TextBox {...typing} lines={6} placeholder={SupportTreeTexts.writeHere} />
        </Labelled>
      );
    // The `onChangeText` here must stand after `typing`, whose own handler it replaces. It drops
    // whatever isn't a digit and then cuts to `PHONE_DIGITS`, so '98-76' is stored as '9876'. As
    // `value` comes from the stored answer, the box shows the stripped text too.
    case 'textarea_number':
      return (
        <Labelled label={label}>
          <TextBox
            {...typing}
            {...ONE_LINE}
            hideCounter
            keyboardType="number-pad"
            maxLength={PHONE_DIGITS}
            placeholder={typeHere}
            onChangeText={(text) => onAnswer(text.replace(/\D/g, '').slice(0, PHONE_DIGITS))}
          />
        </Labelled>
      );
    case 'plain_text':
      return (
        <Labelled label={label}>
          <Typography variant="body_text_1" style={styles.plainText}>
            {item.content}
          </Typography>
        </Labelled>
      );
    // Of all the kinds, only this one reports uploads. `SupportForm` counts those reports and
    // holds back its submit until they end.
    case 'images':
      return (
        <ImageUploadGrid
          formItem={item}
          uploaded={Array.isArray(answer) ? answer : undefined}
          onSubmit={onAnswer}
          onUploadingChange={onUploadingChange}
        />
      );
    // A kind that isn't known here draws nothing, and the rest of the form stays usable.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  underlined: {
    paddingHorizontal: 0,
    paddingVertical: 8,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
    fontSize: 18,
    lineHeight: 26,
  },
  plainText: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.color_D9D9D9,
    color: colors.mediumBlack,
  },
});
