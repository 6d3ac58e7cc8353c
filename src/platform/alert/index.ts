import { Alert } from 'react-native';

import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title = '', ...rest) => Alert.alert(title, ...rest);
