import type { PhoneBook } from '../../src/platform/localService/types';
import { defineBook } from '../ledger';

// As untidy as any: two are customers already, one has two numbers, and some are no mobiles.
const ENTRIES: [string, string][] = [
  ['Anil Bhaiya', '+91 90000 00701'],
  ['Asha Didi', '+91 90000 00101'],
  ['Deepak Electrician', '090000 00702'],
  ['Farida Begum', '90000-00703'],
  ['Gas Agency', '1906'],
  ['Geeta Bhabhi', '9000000704'],
  ['Geeta Bhabhi', '+919000000705'],
  ['Harpreet Kaur (Gali 7, above the tailor, ring twice)', '9000000706'],
  ['Imran Bhai', '9000000104'],
  ['Ram Kumar', '+91 90000 00707'],
  ['School Office', '(0124) 200-0708'],
  ['Shriram Kirana', '919000000709'],
  ['pooja parlour', '9000000710'],
  ['मीना मौसी', '+91 90000 00711'],
  ['सुरेश दूधवाला', '9000000712'],
];

/** The contacts of the phone on the phone page, and what it answers when the app asks for them. */
export const phoneBook = defineBook<PhoneBook>('phoneBook', () => ({
  contacts: ENTRIES.map(([name, phone]) => ({ name, phone })),
  permission: 'granted',
}));
