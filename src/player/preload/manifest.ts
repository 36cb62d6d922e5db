/*
 * Builds the plugin's manifest: its identity, its minimum SDK for each platform and the fields
 * that can be configured. The field lists are constants that `manifestConfig` gathers, and
 * `generateManifest` receives that function together with the version. The preload screen reads
 * `styles.fields` from the result to work out its spinner colour.
 */
import { hexColour, shownWhile, text, toggle } from '../../core/manifest/fields';
import type { Manifest } from '../../core/manifest/types';
import { generateManifest } from '../../core/plugins/lookup';

const VERSION = '0.0.26';
const COLOUR = '#ffffffff';

/**
 * A platform that is not a key here gets undefined as its minimum.
 */
const MINIMUM_SDK: Readonly<Record<string, string>> = {
  ios_for_lumeno: '4.0.0-rc',
  tvos_for_lumeno: '4.0.0-rc',
  android_for_lumeno: '4.0.0',
  android_tv_for_lumeno: '4.0.0',
  amazon_fire_tv_for_lumeno: '4.0.0',
  samsung_tv: '2.0.0-dev',
  lg_tv: '2.0.0-dev',
};

/**
 * `skipHook` splits this text at commas after removing white space, so "free, trailer" gives the
 * names "free" and "trailer".
 */
const general = [text('skip_hook_if_extension', 'Skip hook', '')] as const;

/**
 * These keys must match `PreloadSettings`. The screen casts the stored data to that type, so the
 * compiler does not notice a key renamed on one side.
 */
const data = [
  toggle('enable_fetch_entry', 'Fetch Entry', true),
  // the text "false" and not a boolean, as in existing configurations
  toggle('enable_entry_source', 'Default Entry Source', 'false'),
  {
    key: 'entry_source',
    type: 'data_source_selector',
    label: 'Default Entry Source',
    ...shownWhile({ 'data/enable_entry_source': true }),
  },
  toggle('enable_signer_api', 'Signer API'),
  { key: 'signer_source', type: 'data_source_selector', label: 'Signer API URL' },
] as const;

const styles = [
  hexColour('background_color', 'Background font color', COLOUR),
  hexColour('activity_indicator_color', 'Activity indicator color', COLOUR),
] as const;

const manifestConfig = ({ platform, version }: { platform: string | undefined; version: string }) =>
  ({
    name: 'Video Preload for Lumeno',
    description:
      'This plugin provides your Application with capability to perform actions before the video playback will start.',
    type: 'general',
    identifier: 'lm_video_preload',
    screen: true,
    preload: true,
    ui_builder_support: true,
    targets: ['mobile', 'tv'],
    ui_frameworks: ['lumeno'],
    api: { require_startup_execution: false, modules: [] },
    platform,
    manifest_version: version,
    dependency_version: version,
    min_vetto_sdk: MINIMUM_SDK[platform ?? ''],
    general: { fields: general },
    data: { fields: data },
    styles: { fields: styles },
  }) satisfies Manifest;

export const manifest = generateManifest({ manifestConfig, version: VERSION });
