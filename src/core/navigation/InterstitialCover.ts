/*
 * Gives React Native's `Modal` the name `InterstitialCover`, with unchanged behaviour.
 */
import { Modal } from 'react-native';

export const InterstitialCover = Modal;
