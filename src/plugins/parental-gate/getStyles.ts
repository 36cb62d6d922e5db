/*
 * Translates the gate's settings into React Native styles, with no state of its own. Shared
 * fragments and the two helpers `text` and `line` keep the text styles alike, while fixed sizes
 * are written in place. The result is computed from `data` alone.
 */
import type { GateStyles } from './getCustomPluginData';

interface Letters {
  readonly color?: string;
  readonly font?: string;
  readonly fontSize: number;
}

const FILL = { flex: 1 } as const;
const CENTRED = { alignItems: 'center', justifyContent: 'center' } as const;

export function getStyles(data: GateStyles) {
  const { backgroundStyle, closeButtonStyle, instructionsStyle, errorMessage, challenge, mathAnswer } = data;
  // Renames `font` to the `fontFamily` that React Native expects. A missing colour or font stays
  // undefined, which leaves the platform's default.
  const text = ({ color, font, fontSize }: Letters) =>
    ({ color, fontFamily: font, fontSize, textAlign: 'center' }) as const;
  const line = (style: Letters & { readonly bottomMargin: number }) => ({
    ...text(style),
    marginBottom: style.bottomMargin,
  });
  // Two of these fill a row. The left one packs its content to its end and the right one to its
  // start.
  const half = { width: '50%', flexDirection: 'row' } as const;

  // The error line has a fixed height of 25 even while its text is empty, so the question and keys
  // don't jump when a message appears. Any close button position other than "Left" puts the button
  // at the end of its row.
  return {
    backgroundColor: { ...FILL, backgroundColor: backgroundStyle.color },
    backgroundImage: { ...FILL, justifyContent: 'center' },
    closeButtonContainer: {
      width: '100%',
      flexDirection: 'row',
      justifyContent: closeButtonStyle.position === 'Left' ? 'flex-start' : 'flex-end',
    },
    closeButton: { width: 50, height: 50 },
    controlsContainer: { flexGrow: 1, ...CENTRED, paddingHorizontal: 30 },
    instructions: line(instructionsStyle),
    errorMessage: { ...line(errorMessage), height: 25 },
    challenge: line(challenge),
    inputContainer: { flexDirection: 'row', marginBottom: mathAnswer.bottomMargin },
    centerContainer: { alignItems: 'center' },
    leftSideContainer: { ...half, justifyContent: 'flex-end' },
    rightSideContainer: { ...half, justifyContent: 'flex-start' },
    deleteButtonContainer: { height: 50, marginHorizontal: 30, justifyContent: 'center' },
    mathLabel: {
      width: 40,
      height: 50,
      marginHorizontal: 10,
      borderBottomWidth: mathAnswer.underlineHeight,
      borderBottomColor: mathAnswer.underlineColor,
      ...CENTRED,
    },
    mathText: text(mathAnswer),
    deleteIcon: { width: 40, height: 40 },
  } as const;
}
