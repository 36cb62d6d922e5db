import { useState } from 'react';
import { DeviceScreen } from './DeviceScreen';
import { HostPanel } from './HostPanel';
import { PoseChooser } from './PoseChooser';
import { appAddress, type Pose, readPose, writePose } from './poses';
import { usePosedDevice } from './usePosedDevice';

/** The app on a device, with what it tells its host beside it. */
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
