import type { FormAnswers, SupportFormItem, TicketAnswer } from '@/api/records/support';

export const PHONE_DIGITS = 10;

const BUTTON_KINDS: SupportFormItem['inputType'][] = ['submit', 'button', 'button_link'];

export const isButton = ({ inputType }: SupportFormItem) => BUTTON_KINDS.includes(inputType);

/** It submits the form itself, and takes the place of the form's own button. */
export const isActionItem = (item: SupportFormItem) => isButton(item) || item.dataKey === 'faq1';

/** Of what was entered before, the answers that the form still asks for. */
export const answersAgain = (
  items: SupportFormItem[],
  unsent: TicketAnswer | undefined,
): FormAnswers =>
  Object.fromEntries(
    Object.entries(typeof unsent === 'object' ? unsent : {}).filter(
      ([key]) => key === 'inputType' || items.some(({ dataKey }) => dataKey === key),
    ),
  );

/** Some text is given; after a change of a number field, one of ten characters. Photos never count. */
export function isFormFilled({ inputType, ...answers }: FormAnswers) {
  const texts = Object.values(answers).filter((answer) => typeof answer === 'string');
  return texts.some((text) =>
    inputType === 'textarea_number' ? text.length === PHONE_DIGITS : text.trim() !== '',
  );
}
