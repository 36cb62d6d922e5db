/*
 * Draws the top of the sheet: title and summary in a column on the left, the close button on the
 * right. The sheet's width is split between them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { textTransform } from '../../cells/engine/cellUtils';
import { CloseButton } from './CloseButton';
import { getCloseButtonProps, getTextValue, getTitleProps } from './elementProps';
import type { Heading } from './parseConfiguration';
import type { SheetProps } from './types';

export function ModalHeader({
  width,
  entry,
  dismiss,
  configuration,
}: Pick<SheetProps, 'width' | 'entry' | 'dismiss' | 'configuration'>) {
  // With the manifest's defaults the room is 44 + 14 = 58, so a sheet 375 wide leaves 317 for the
  // texts.
  const { room } = getCloseButtonProps(configuration);
  return (
    <View style={layout.header}>
      <View style={{ width: width - room }}>
        <Title name="title" entry={entry} configuration={configuration} />
        <Title name="summary" entry={entry} configuration={configuration} />
      </View>
      <View style={{ width: room }}>
        <CloseButton dismiss={dismiss} configuration={configuration} />
      </View>
    </View>
  );
}

function Title({
  name,
  entry,
  configuration,
}: Pick<SheetProps, 'entry' | 'configuration'> & { readonly name: Heading }) {
  // The name selects the configuration keys, so title and summary share this code.
  const { enabled, numberOfLines, transform, letters, style } = getTitleProps(configuration, name);
  const text = getTextValue(entry, configuration, name);
  if (!enabled) return null;
  // While the heading is switched on, a missing, empty or non-string value drops only the text;
  // the View and its margins stay.
  return (
    <View style={style}>
      {typeof text === 'string' && text ? (
        <Text style={[layout.text, letters]} numberOfLines={numberOfLines}>
          {textTransform(transform, text)}
        </Text>
      ) : null}
    </View>
  );
}

const layout = StyleSheet.create({
  header: { flexDirection: 'row' },
  // without it, an English title on an Arabic phone would start at the left, beside the close button
  text: { textAlign: 'left' },
});
