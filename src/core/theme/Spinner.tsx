import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTheme } from './ThemeManager';

/** The activity indicator in the theme's size and colour. */
export function Spinner(props: ActivityIndicatorProps) {
  const { loading_spinner_size, loading_spinner_color } = useTheme();
  return (
    <ActivityIndicator
      size={loading_spinner_size as ActivityIndicatorProps['size']}
      // in browsers, the colour null would hide the spinner, while undefined stands for the default colour
      color={(loading_spinner_color ?? undefined) as string | undefined}
      {...props}
    />
  );
}
