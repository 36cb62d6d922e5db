/*
 * Draws a loading text while the page loads, and otherwise the title above the address. Only the
 * texts and the loading flag arrive as props; colours, fonts and the loading text are read from
 * the configuration context, so its provider must be above these parts. Sizes and spacing come
 * from one style sheet, and the configured values are placed after it in the style arrays.
 */
import { useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { platformSelect } from '../../../../core/utils/platform';
import { HttpIcon } from '../../icons';
import { ConfigurationContext } from '../contexts';

interface Props {
  readonly title: string;
  readonly address: string;
  readonly isLoading: boolean;
}

export const PageInfo = ({ title, address, isLoading }: Props) => (
  <View style={layout.info}>
    {isLoading ? (
      <PageLoading />
    ) : (
      <>
        <PageTitle title={title} />
        <PageAddress address={address} />
      </>
    )}
  </View>
);

function PageLoading() {
  const { styles, localization } = useContext(ConfigurationContext);
  return (
    <View testID="loading-view">
      <Text testID="page-loading-text" style={[layout.loading, { color: styles.loading_text_color }]}>
        {localization.loading_text}
      </Text>
    </View>
  );
}

function PageTitle({ title }: Pick<Props, 'title'>) {
  const { styles } = useContext(ConfigurationContext);
  // The settings hold two font names: iOS takes its own, and any other platform takes the Android
  // one.
  const fontFamily = platformSelect({
    ios: styles.page_title_ios_font_family,
    default: styles.page_title_android_font_family,
  }) as string;
  return (
    <Text
      testID="page-title-text"
      numberOfLines={1}
      ellipsizeMode="tail"
      style={[layout.title, { color: styles.page_title_text_color, fontFamily }]}
    >
      {title}
    </Text>
  );
}

function PageAddress({ address }: Pick<Props, 'address'>) {
  const { styles } = useContext(ConfigurationContext);
  const fontFamily = platformSelect({
    ios: styles.url_text_ios_font_family,
    default: styles.url_text_android_font_family,
  }) as string;
  return (
    <View style={layout.addressRow}>
      {address?.split(':')[0] === 'https' ? (
        <View testID="https-icon-view">
          <HttpIcon fill={styles.url_http_icon_color} />
        </View>
      ) : null}
      <Text
        testID="page-address-text"
        numberOfLines={1}
        ellipsizeMode="tail"
        style={[layout.address, { color: styles.url_text_color, fontFamily }]}
      >
        {address}
      </Text>
    </View>
  );
}

/**
 * Spacing is tightened on iOS only: `letterSpacing(-0.37)` gives -0.37 there and 0 elsewhere.
 */
const letterSpacing = (ios: number) => platformSelect({ ios, default: 0 });

/**
 * `flexShrink` lets a long address give way to the icon in its row, so that it is cut at its end
 * instead of running past the edge.
 */
const layout = StyleSheet.create({
  info: { flex: 1, justifyContent: 'center' },
  loading: {
    textAlign: 'center',
    fontSize: 14,
    fontWeight: 'bold',
    lineHeight: 18.06,
    fontFamily: platformSelect({ ios: 'SFProText-Bold', default: 'Roboto-Bold' }),
    letterSpacing: letterSpacing(-0.37),
  },
  title: {
    textAlign: 'center',
    fontSize: 14,
    fontWeight: 'bold',
    lineHeight: 18,
    letterSpacing: letterSpacing(-0.37),
  },
  addressRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  address: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 14,
    letterSpacing: letterSpacing(-0.24),
  },
});
