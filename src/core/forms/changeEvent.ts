import type { NativeSyntheticEvent, TextInputChangeEventData } from 'react-native';

/**
 * On Android, the event also contains the position of the caret, which is missing in the types of React Native 0.86.
 */
export type ChangeEvent = NativeSyntheticEvent<TextInputChangeEventData & { selection?: { end: number } }>;
