/*
 * Builds the two texts around giving back a whole order, in the language that `say` speaks: the
 * page on which the return is declared, and the message for when it has been recorded. Both
 * functions only put words together. They neither record a return nor check that the order may go
 * back.
 */
import type { CxRtoPage, CxRtoResult } from '../../src/api/records/returns';
import type { Say } from '../neighbourhood/language';
import { INK } from '../orders/wording';
import type { Order } from '../trade/orders';

/**
 * The last statement ends in a colon because `shipment_ids` supplies the packets it speaks of.
 * `delclaration_items` is spelled as `CxRtoPage` has it, so a change of spelling has to be made in
 * both places.
 */
export const declarationOf = ({ id, buyer, shipments }: Order, say: Say): CxRtoPage => ({
  order_id: id,
  user_id: buyer.id,
  user_name: buyer.name,
  declaration_heading: say('मैं पुष्टि करती/करता हूँ कि', 'I confirm that'),
  delclaration_items: [
    say(`${buyer.name} ने पूरा ऑर्डर लौटा दिया है`, `${buyer.name} gave back the whole order`),
    say('कोई पैकेट खोला नहीं गया है', 'No packet has been opened'),
    say('ये पैकेट मेरे पास हैं:', 'These packets are with me:'),
  ],
  shipment_ids: shipments,
  declaration_warning_text: say(
    'लौटाए गए ऑर्डर पर कमीशन नहीं मिलता।',
    'An order that goes back earns no commission.',
  ),
  submit_button_text: say('पूरा ऑर्डर रिटर्न करें', 'Return the whole order'),
  submit_warning_text: say('पहले बॉक्स पर टिक करें', 'Tick the box first'),
});

export const declarationResult = (say: Say): CxRtoResult => ({
  heading: say('रिटर्न दर्ज हो गया', 'The return is recorded'),
  message: say(
    'पैकेट संभालकर रखें। हब का ड्राइवर इन्हें ले जाएगा।',
    'Keep the packets safe. The hub’s driver will collect them.',
  ),
  buttons: [{ text: say('ऑर्डर देखें', 'See the order'), color: INK.primary }],
});
