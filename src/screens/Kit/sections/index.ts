import { Buttons } from './Buttons';
import { Colours } from './Colours';
import { Device } from './Device';
import { Feedback } from './Feedback';
import { Figures } from './Figures';
import { Forms } from './Forms';
import { Icons } from './Icons';
import { Loading } from './Loading';
import { Marks } from './Marks';
import { Pages } from './Pages';
import { Pictures } from './Pictures';
import { Products } from './Products';
import { Sharing } from './Sharing';
import { Sheets } from './Sheets';
import { Tabs } from './Tabs';
import { Texts } from './Texts';
import { Videos } from './Videos';

/** The page's tabs, by title. */
export const sections = {
  Texts,
  Buttons,
  Forms,
  Feedback,
  Sheets,
  Tabs,
  Marks,
  Figures,
  Loading,
  Sharing,
  Device,
  Products,
  Icons,
  Colours,
  Pictures,
  Videos,
  Pages,
};
