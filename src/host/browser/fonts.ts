import comfortaaBold from '@fontsource/comfortaa/files/comfortaa-latin-700-normal.woff2?url';
import nunitoBold from '@fontsource/nunito/files/nunito-latin-700-normal.woff2?url';
import robotoLight from '@fontsource/roboto/files/roboto-latin-300-normal.woff2?url';
import robotoRegular from '@fontsource/roboto/files/roboto-latin-400-normal.woff2?url';
import robotoMedium from '@fontsource/roboto/files/roboto-latin-500-normal.woff2?url';
import robotoSemibold from '@fontsource/roboto/files/roboto-latin-600-normal.woff2?url';
import robotoBold from '@fontsource/roboto/files/roboto-latin-700-normal.woff2?url';
import robotoBlack from '@fontsource/roboto/files/roboto-latin-900-normal.woff2?url';

/** The fonts of devices and of the native app. Roboto replaces the fonts of other makers. */
const files: Readonly<Record<string, string>> = {
  'Comfortaa-Bold': comfortaaBold,
  'Nunito-Bold': nunitoBold,
  'Roboto-Regular': robotoRegular,
  'Roboto-Medium': robotoMedium,
  'Roboto-Bold': robotoBold,
  'Roboto-Black': robotoBlack,
  'SFProText-Regular': robotoRegular,
  'SFProText-Medium': robotoMedium,
  'SFProText-Semibold': robotoSemibold,
  'SFProText-Bold': robotoBold,
  'SFProText-Heavy': robotoBlack,
  'SFProDisplay-Bold': robotoBold,
  'SFProDisplay-Heavy': robotoBold,
  'HelveticaNeue-Light': robotoLight,
  'SamsungOne-400': robotoRegular,
  'SamsungOne-600': robotoMedium,
  'SamsungOne-700': robotoBold,
  'SamsungOne-800': robotoBold,
  'Miso-Regular': robotoRegular,
  'Miso-Bold': robotoMedium,
};

/** A font that is installed on the device is preferred. Otherwise its file loads on first use. */
for (const [name, file] of Object.entries(files)) {
  document.fonts.add(new FontFace(name, `local("${name}"), url(${file})`, { display: 'swap' }));
}
