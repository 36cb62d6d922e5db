import { useState } from 'react';
import { DeviceScreen } from './DeviceScreen';
import { HostPanel } from './HostPanel';
import { PoseChooser } from './PoseChooser';
import { appAddress, type Pose, readPose, writePose } from './poses';
import { usePosedDevice } from './usePosedDevice';

/** Shows the app on a posed device, beside a panel that controls the device and lists the app's events. */
export function Frame() {
  const [pose, setPose] = useState(() => readPose(location.hash));
  const host = usePosedDevice();

  const choose = (chosen: Pose) => {
    history.replaceState(null, '', writePose(chosen));
    setPose(chosen);
  };

  return (
    <>
      <PoseChooser pose={pose} onChoose={choose} />
      <DeviceScreen kind={pose.device} address={appAddress(pose)} host={host} />
      <HostPanel
        host={host}
        hasCast={pose.device !== 'television'}
        launchLink={pose.link}
        onLaunch={(link) => choose({ ...pose, link })}
      />
    </>
  );
}
