/*
 * Builds the boxes that stand under an order's current state: a call to the driver, a question
 * about a packet that hasn't come, and a question why a customer refused. Each box is plain data
 * that names the action the app should offer. Once a report is in, both questions give way to the
 * notice made by reported, which offers no action.
 */
import type { OrderStateInfo, RtoModalInfo } from '../../src/api/records/orderStates';
import type { Say, Words } from '../neighbourhood/language';
import type { Order } from '../trade/orders';
import type { Return } from '../trade/returns';
import { canBeWithdrawn } from './details';
import { INK } from './wording';

export const DRIVER = {
  username: 'ramesh.k',
  full_name: 'Ramesh Kumar',
  phone_number: '9000000900',
};

export const REPORT_MISSING_PATH = '/leader/v2/report-missing-packet';

/**
 * The keys go out as reason_code and the words label them. The options appear in the order written
 * here.
 */
const REFUSAL_REASONS: Record<string, Words> = {
  NOT_AT_HOME: ['ग्राहक घर पर नहीं थे', 'The customer was not at home'],
  NO_CASH: ['ग्राहक के पास पैसे नहीं थे', 'The customer had no cash'],
  DAMAGED: ['सामान ख़राब था', 'The goods were damaged'],
  NOT_WANTED: ['अब सामान नहीं चाहिए', 'The goods are no longer wanted'],
};

const reported = (say: Say): OrderStateInfo => ({
  isFakeDeliveryReported: true,
  sub_message: say('रिपोर्ट दर्ज हो गई', 'Reported'),
});

export const callBox = (say: Say): OrderStateInfo => ({
  is_actionable: true,
  action: 'call',
  heading: say('आपका ऑर्डर ला रहे हैं', 'Your order is brought by'),
  data: { full_name: DRIVER.full_name, phone_number: DRIVER.phone_number },
});

/**
 * A reported order keeps its box but loses the action, so the same packet isn't reported again
 * from here.
 */
export function missingPacketBox(order: Order, say: Say): OrderStateInfo {
  if (order.isReportedMissing) {
    const data = say('हब आपका पैकेट ढूँढ रहा है।', 'The hub is looking for your packet.');
    return { ...reported(say), data };
  }
  return {
    is_actionable: true,
    action: 'modal',
    heading: say('पैकेट नहीं मिला?', 'No packet has come?'),
    data: say('ड्राइवर के मुताबिक़ पैकेट आपको दे दिया गया है।', 'The driver says that you have it.'),
    sub_message: say('हब आपको आज ही फ़ोन करेगा', 'The hub will call you today'),
    actionEffect: 'apiCall',
    actionEffectPayload: { url: REPORT_MISSING_PATH },
  };
}

/**
 * With canGoOutAgain there are two buttons, and requested_redispatch tells the answers apart.
 * Without it the second question is left blank and only sending back remains.
 */
const refusalQuestion = (canGoOutAgain: boolean, say: Say): RtoModalInfo => ({
  heading: say('ग्राहक ने ऑर्डर क्यों नहीं लिया?', 'Why was the order refused?'),
  data: canGoOutAgain ? say('क्या इसे दोबारा पहुँचाना है?', 'Is it to be delivered again?') : '',
  options: Object.entries(REFUSAL_REASONS).map(([reason_code, words]) => ({
    reason_code,
    data: say(...words),
  })),
  buttons: [
    ...(canGoOutAgain
      ? [
          {
            data: say('हाँ, दोबारा पहुँचाना है', 'Yes, deliver it again'),
            data_props: { textColor: INK.white, buttonColor: INK.primary },
            requested_redispatch: true,
          },
        ]
      : []),
    {
      data: say('ऑर्डर वापस भेजें', 'Send it back'),
      data_props: { textColor: INK.primary, buttonColor: INK.paleGrey },
      requested_redispatch: false,
    },
  ],
});

/**
 * The order of the checks matters: a reason already given is shown whatever the state of the
 * return, and only then does a state other than requested end without a box. canBeWithdrawn
 * decides whether another delivery is offered.
 */
export function refusalBox(refusal: Return, say: Say): OrderStateInfo | undefined {
  if (refusal.reportedReason) return { ...reported(say), data: refusal.reportedReason };
  if (refusal.state !== 'requested') return undefined;
  return {
    is_actionable: true,
    action: 'modal',
    heading: say('ऑर्डर क्यों लौटा?', 'Why did it come back?'),
    data: say('हब का ड्राइवर इसे आपसे ले जाएगा।', 'The hub’s driver will collect it from you.'),
    sub_message: say('इससे हम सेवा सुधारते हैं', 'It helps us to do better'),
    modal: refusalQuestion(canBeWithdrawn(refusal), say),
  };
}
