/*
 * Draws a drop-down for each choice of the pose and holds no state of its own. A selection goes up
 * through `onChoose` as a whole new pose, and shows once the parent passes it back in as `pose`.
 * It goes through `fitting` first: a change from iOS on a tablet to tvOS also turns the device
 * into `television`.
 */
import { DEVICES, DIRECTIONS, devicesOf, fitting, LANGUAGES, PLATFORMS, type Pose } from './poses';

interface Props {
  readonly pose: Pose;
  readonly onChoose: (pose: Pose) => void;
}

export function PoseChooser({ pose, onChoose }: Props) {
  const devices = Object.fromEntries(devicesOf(pose.platform).map((kind) => [kind, DEVICES[kind].name]));
  // Each `key` must be a field of `Pose`, because it both reads the selected value and writes the
  // new one.
  const choices = [
    { key: 'platform', label: 'Platform', names: PLATFORMS },
    { key: 'device', label: 'Device', names: devices },
    { key: 'language', label: 'Language', names: LANGUAGES },
    { key: 'rtl', label: 'Direction', names: DIRECTIONS },
  ] as const;

  return (
    <header className="chooser">
      <strong>Pebblo</strong>
      {choices.map(({ key, label, names }) => (
        <label key={key}>
          {label}
          <select
            data-testid={`choose-${key}`}
            value={pose[key]}
            onChange={({ target }) => onChoose(fitting({ ...pose, [key]: target.value } as Pose))}
          >
            {Object.entries(names).map(([value, name]) => (
              <option key={value} value={value}>
                {name}
              </option>
            ))}
          </select>
        </label>
      ))}
    </header>
  );
}
