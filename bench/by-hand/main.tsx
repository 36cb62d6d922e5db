// The demo's home screen, details screen and film, written by hand without the app's code. The benchmark
// compares the app's speed with this page.
import { type ReactNode, useEffect, useState } from 'react';
import { AppRegistry, FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import '../../src/host/browser/fonts';

/**
 * Only the fields that the cells and `App` read. An entry with `content` plays as a film when it
 * is opened. One without it leads to the details screen.
 */
interface Entry {
  readonly id: string;
  readonly title: string;
  readonly summary: string;
  readonly type: { readonly value: string };
  readonly content?: { readonly src: string };
  readonly media_group: readonly { readonly media_item: readonly { readonly src: string }[] }[];
  readonly extensions: { readonly genre: string; readonly duration?: number };
}
interface Feed {
  readonly title: string;
  readonly entry: readonly Entry[];
}
/**
 * `title` has three cases: left out, the row shows the feed's own title; empty, it shows no
 * heading; otherwise it shows this text. With `isList` the cells are placed one below the other
 * without virtualization, and without it they form a horizontal `FlatList`.
 */
interface Row {
  readonly source: string;
  readonly title?: string;
  readonly Cell: typeof Card;
  readonly isList?: boolean;
}
interface CellProps {
  readonly entry: Entry;
  readonly open: (entry: Entry) => void;
}

/**
 * The first and the fourth row name the same source, so `useFeed` serves both from one request.
 */
const HOME: readonly Row[] = [
  { source: '/jw/playlists/highlights', title: '', Cell: Poster },
  { source: '/jw/playlists/latest', Cell: Card },
  { source: '/jw/playlists/programmes', title: 'Your friends', Cell: Show },
  { source: '/jw/playlists/highlights', title: 'Picked for you', Cell: Card },
  { source: '/jw/playlists/songs', title: 'Sing along', Cell: ListItem, isList: true },
];
/**
 * Twenty-five rows, from `/feeds/row/1.json` to `/feeds/row/25.json`. The third asks for a status
 * of 500. If the answer is not ok, that row keeps its placeholder while the others load on their
 * own.
 */
const LONG: readonly Row[] = Array.from({ length: 25 }, (_, index) => ({
  source: index === 2 ? '/feeds/row/3.json?status=500' : `/feeds/row/${index + 1}.json`,
  Cell: Card,
}));
/**
 * Both addresses come from the id alone: the entry `a` gives `/feeds/entry/a.json` and
 * `/feeds/series/a.json`. The rows load separately, so the details can appear before the episodes.
 */
const detailsOf = ({ id }: Entry): readonly Row[] => [
  { source: `/feeds/entry/${id}.json`, title: '', Cell: Details },
  { source: `/feeds/series/${id}.json`, title: 'Episodes', Cell: ListItem, isList: true },
];

/**
 * One state, `opened`, chooses the screen: nothing opened gives the home screen, an entry without
 * `content` its details, and an entry with `content` the film. The list's `key` changes with the
 * entry, so React mounts a new list that starts at the top. The rows are keyed by position, and
 * without that change a details row would take over the home row at the same place.
 */
function App() {
  const [opened, open] = useState<Entry>();
  if (opened?.content)
    // biome-ignore lint/a11y/useMediaCaption: these films have no captions
    return <video src={opened.content.src} autoPlay playsInline style={{ width: '100%' }} />;
  // Looks for `rows` anywhere in the query, so `?&rows` is enough to choose the long screen.
  const home = location.search.includes('rows') ? LONG : HOME;
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <Picture src="/pictures/icons/blue/menu.png" style={styles.icon} />
        <Picture src="/pictures/logo-bar.png" style={styles.logo} />
        <Picture src="/pictures/icons/blue/search.png" style={styles.icon} />
      </View>
      <FlatList
        key={opened?.id}
        data={opened ? detailsOf(opened) : home}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <FeedRow row={item} open={open} />}
        initialNumToRender={4}
        windowSize={5}
      />
    </View>
  );
}

/**
 * Shows a placeholder of fixed height until the feed arrives, so that rows further down do not all
 * crowd into the first screen. A feed that fails to load leaves the placeholder in place.
 */
function FeedRow({ row: { source, title, Cell, isList }, open }: { row: Row; open: CellProps['open'] }) {
  const feed = useFeed(source);
  if (!feed) return <View style={styles.waiting} />;
  // `??` and not `||`: an empty title must stay empty to hide the heading, and only a missing one
  // falls back to the feed's title.
  const heading = title ?? feed.title;
  // A details row shows just the first entry of its feed. For other cells the end is `undefined`,
  // with which `slice` keeps the whole list.
  const cells = feed.entry.slice(0, Cell === Details ? 1 : undefined);
  return (
    <View style={styles.row}>
      {heading !== '' && <Text style={styles.heading}>{heading}</Text>}
      {isList ? (
        cells.map((entry) => <Cell key={entry.id} entry={entry} open={open} />)
      ) : (
        <FlatList
          horizontal
          data={cells}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Cell entry={item} open={open} />}
          showsHorizontalScrollIndicator={false}
          initialNumToRender={3}
          windowSize={3}
        />
      )}
    </View>
  );
}

/**
 * Holds promises and not finished feeds, so a row that mounts while a request is still running
 * joins it. It lives outside the components and therefore outlasts rows that the list unmounts.
 * Nothing is removed from it, so failed requests are remembered too.
 */
const feeds = new Map<string, Promise<Feed | undefined>>();

/**
 * Returns `undefined` while loading, after an answer that is not ok and after a failed request.
 * Even a known feed arrives one render late, because `then` calls back asynchronously.
 */
function useFeed(source: string): Feed | undefined {
  const [feed, setFeed] = useState<Feed>();
  useEffect(() => {
    const known =
      feeds.get(source) ?? fetch(source).then((answer) => (answer.ok ? answer.json() : undefined));
    feeds.set(source, known);
    // The second callback handles a rejected request, which would otherwise be reported as an
    // unhandled rejection by each row that uses the source.
    known.then(setFeed, () => undefined);
  }, [source]);
  return feed;
}

function Poster({ entry, open }: CellProps) {
  return (
    <Touchable style={styles.poster} onPress={() => open(entry)}>
      <Picture src={pictureOf(entry)} style={styles.fill} />
      <Text style={[styles.title, styles.label]}>{entry.title}</Text>
    </Touchable>
  );
}

/**
 * The heart and the duration are positioned over the picture, so they must come after it to be
 * painted on top. An entry without a duration, unlike one with a duration of 0, gets no label.
 */
function Card({ entry, open }: CellProps) {
  return (
    <Touchable style={[styles.cell, styles.card]} onPress={() => open(entry)}>
      <Picture src={pictureOf(entry)} style={styles.cardPicture} />
      <Picture src="/pictures/icons/round/heart.png" style={styles.heart} />
      {entry.extensions.duration !== undefined && (
        <Text style={styles.duration}>{`0${entry.extensions.duration / 60}:00`}</Text>
      )}
      <Text style={styles.title}>{entry.title}</Text>
    </Touchable>
  );
}

function Show({ entry, open }: CellProps) {
  return (
    <Touchable style={[styles.cell, styles.show]} onPress={() => open(entry)}>
      <Picture src={pictureOf(entry)} style={styles.showPicture} />
      <Text style={styles.title}>{entry.title}</Text>
      <Text style={styles.genre}>{entry.extensions.genre}</Text>
    </Touchable>
  );
}

function ListItem({ entry, open }: CellProps) {
  return (
    <Touchable style={[styles.cell, styles.item]} onPress={() => open(entry)}>
      <Picture src={pictureOf(entry)} style={styles.itemPicture} />
      <View>
        <Text style={styles.title}>{entry.title}</Text>
        <Text style={styles.summary}>{entry.summary}</Text>
      </View>
    </Touchable>
  );
}

/**
 * Takes the same props as the other cells, so that a `Row` can name it as its `Cell`, but leaves
 * `open` unused because it cannot be tapped.
 */
function Details({ entry }: CellProps) {
  return (
    <View style={styles.details}>
      <Picture src={pictureOf(entry)} style={styles.poster} />
      <Text style={styles.heading}>{entry.title}</Text>
      <Text style={styles.summary}>{entry.summary}</Text>
    </View>
  );
}

/**
 * Takes the first item of the first media group, and an empty address when either list is empty.
 */
const pictureOf = ({ media_group }: Entry) => media_group[0]?.media_item[0]?.src ?? '';

const Picture = ({ src, style }: { src: string; style: object }) => (
  <Image source={{ uri: src }} style={style} resizeMode="cover" />
);

const Touchable = (props: { style: object; onPress: () => void; children: ReactNode }) => (
  <Pressable {...props} />
);

/**
 * Spread into `cell`, so cards, shows and list items share this panel. The poster has its own
 * shape.
 */
const white = { backgroundColor: 'white', borderRadius: 20, boxShadow: '0 3px 8px rgba(0, 0, 0, 0.1)' };
/**
 * Some offsets depend on each other. A card's picture starts at its padding of 7 and ends at 7 +
 * 117 = 124, so the duration at `top: 99` begins 25 above the picture's lower edge. Change the
 * card's padding or picture height together with `duration` and `heart`.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff5e4' },
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'white',
  },
  icon: { width: 36, height: 36 },
  logo: { width: 116, height: 36 },
  waiting: { height: 245 },
  row: { marginBottom: 16 },
  heading: { margin: 18, marginBottom: 8, fontFamily: 'Comfortaa-Bold', fontSize: 21, color: '#101c3c' },
  poster: { width: 358, height: 201, margin: 16, borderRadius: 28, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  label: {
    position: 'absolute',
    left: 14,
    bottom: 14,
    padding: 12,
    borderRadius: 16,
    backgroundColor: 'white',
  },
  cell: { marginLeft: 16, marginTop: 6, marginBottom: 12, ...white },
  card: { width: 222, height: 167, padding: 7 },
  cardPicture: { height: 117, borderRadius: 16 },
  heart: { position: 'absolute', right: 14, top: 14, width: 34, height: 34 },
  duration: {
    position: 'absolute',
    right: 15,
    top: 99,
    paddingHorizontal: 6,
    borderRadius: 9,
    fontSize: 11,
    color: 'white',
    backgroundColor: '#101c3c',
  },
  show: { width: 151, height: 176 },
  showPicture: { height: 114, borderRadius: 20 },
  title: { padding: 7, fontFamily: 'Comfortaa-Bold', fontSize: 14, color: '#101c3c' },
  genre: { textAlign: 'center', fontFamily: 'Nunito-Bold', fontSize: 11, color: '#ff5b5b' },
  item: { flexDirection: 'row', alignItems: 'center', marginRight: 16, padding: 9 },
  itemPicture: { width: 92, height: 92, borderRadius: 16, marginRight: 8 },
  summary: { paddingHorizontal: 7, fontFamily: 'Nunito-Bold', fontSize: 14, color: '#6b7280' },
  details: { width: 390 },
});

// The registration must come first, and under the same key, because `runApplication` looks the
// component up by it.
AppRegistry.registerComponent('ByHand', () => App);
AppRegistry.runApplication('ByHand', { rootTag: document.getElementById('root') });
