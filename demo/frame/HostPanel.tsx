/*
 * Shows the state of the posed host and passes each change on to it. Network, foreground and
 * reports live in the host, and the launch link in the pose, while this panel remembers only the
 * open tab and the text of the link field. Reports are split by kind into tabs, each with its own
 * count.
 */
import { useState } from 'react';
import { publishedApp } from '../../src/config/settings';
import { CastPanel } from './CastPanel';
import { NETWORKS, type PosedNetwork } from './poses';
import { ReportList } from './ReportList';
import type { PosedHost } from './usePosedDevice';

interface Props {
  readonly host: PosedHost;
  /** False on televisions: they cannot play their films on another device. */
  readonly hasCast: boolean;
  /**
   * Empty if the app starts without a link.
   */
  readonly launchLink: string;
  /**
   * Starts the app with this link, or without one if it is empty. Frame stores it in the pose.
   */
  readonly onLaunch: (link: string) => void;
}

/**
 * The keys are compared with the kind of each report, and also appear in the test ids. A report of
 * another kind would be neither listed nor counted.
 */
const LISTS = { event: 'Events', analytics: 'Analytics', log: 'Log' } as const;
type Kind = keyof typeof LISTS;

/** Lists the app's reports, and has controls for its network, televisions nearby, foreground and links. */
export function HostPanel({ host, hasCast, launchLink, onLaunch }: Props) {
  // Decides only which list is visible. The others are rendered too, and are told that they are
  // not shown.
  const [shown, setShown] = useState<Kind>('event');

  return (
    <aside className="panel" data-testid="host-panel">
      <label className="switch">
        Network
        <select
          data-testid="choose-network"
          value={host.network}
          onChange={({ target }) => host.chooseNetwork(target.value as PosedNetwork)}
        >
          {Object.entries(NETWORKS).map(([type, name]) => (
            <option key={type} value={type}>
              {name}
            </option>
          ))}
        </select>
      </label>
      {hasCast ? <CastPanel host={host} /> : null}
      <Switch
        id="foreground"
        label="Foreground"
        isOn={host.isInForeground}
        onSwitch={host.switchForeground}
      />
      <DeepLink launchLink={launchLink} onSend={host.openLink} onLaunch={onLaunch} />

      <div className="tabs">
        {Object.entries(LISTS).map(([kind, name]) => (
          <button
            type="button"
            key={kind}
            data-testid={`show-${kind}`}
            aria-pressed={kind === shown}
            onClick={() => setShown(kind as Kind)}
          >
            {name} <small>{host.reports.filter((report) => report.kind === kind).length}</small>
          </button>
        ))}
        <button type="button" data-testid="clear-reports" onClick={host.clearReports}>
          Clear
        </button>
      </div>
      {Object.keys(LISTS).map((kind) => (
        <ReportList
          key={kind}
          id={`reports-${kind}`}
          isShown={kind === shown}
          reports={host.reports.filter((report) => report.kind === kind)}
        />
      ))}
    </aside>
  );
}

interface SwitchProps {
  readonly id: string;
  readonly label: string;
  readonly isOn: boolean;
  readonly onSwitch: (isOn: boolean) => void;
}

/**
 * The box shows what isOn says, so it changes only once the owner has taken over the new value.
 */
function Switch({ id, label, isOn, onSwitch }: SwitchProps) {
  return (
    <label className="switch">
      {label}
      <input
        type="checkbox"
        role="switch"
        aria-checked={isOn}
        data-testid={`switch-${id}`}
        checked={isOn}
        onChange={({ target }) => onSwitch(target.checked)}
      />
    </label>
  );
}

interface DeepLinkProps {
  readonly launchLink: string;
  /**
   * Goes to the app that is already running, unlike onLaunch.
   */
  readonly onSend: (link: string) => void;
  readonly onLaunch: (link: string) => void;
}

function DeepLink({ launchLink, onSend, onLaunch }: DeepLinkProps) {
  // The launch link is read only on the first render, so a later change of it does not overwrite
  // what was typed. Without one, the field offers the start of a link to complete.
  const [link, setLink] = useState(launchLink || `${publishedApp.urlScheme}://present?screen_id=`);

  return (
    <form
      className="link"
      onSubmit={(event) => {
        // Without this the browser would submit the form and load the page anew.
        event.preventDefault();
        onSend(link);
      }}
    >
      <input
        data-testid="deep-link"
        aria-label="Deep link"
        value={link}
        onChange={({ target }) => setLink(target.value)}
      />
      <button type="submit" data-testid="send-link">
        Send
      </button>
      <button type="button" data-testid="launch-link" onClick={() => onLaunch(launchLink ? '' : link)}>
        {launchLink ? 'Launch without' : 'Launch with'}
      </button>
    </form>
  );
}
