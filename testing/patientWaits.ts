import { configure } from '@testing-library/react-native';

// A wait ends as soon as its condition holds; beside another heavy load that can take many seconds.
configure({ asyncUtilTimeout: 30_000 });
