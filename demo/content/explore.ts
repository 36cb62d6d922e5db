/** The entries of the "Explore" screen on phones and tablets. Each entry opens a screen to try out. */
export const explore: readonly (readonly [screen: string, summary: string, picture: string])[] = [
  ['Components', 'Every kind of row, grid and list', 'tiny-town'],
  ['Group of fifty', 'One feed shared by two rows and a grid', 'sunny-savanna'],
  ['Twenty-five rows', 'A long screen, one row of which never loads', 'snow-day'],
  ['Tabs', 'Programmes by their kind', 'bruno-bakes'],
  ['Tabs below a hero', 'Everything scrolls, the tabs stay', 'moon-boat'],
  ['First visit', 'A welcome in three steps, once', 'wise-wood'],
  ['Hearts', 'What has a heart, in one list', 'wise-wood'],
  ['Left empty', 'Rows and a grid without their sizes', 'snow-day'],
  ['Cells', 'The same programmes in every look', 'under-the-wave'],
  ['Cell settings', 'Cells as they come, and with all they can show', 'captain-puddle'],
  ['Streams', 'Every kind of video and sound', 'rocket-rabbit'],
  ['Web page', 'A page that talks with the app', 'bramble-lane'],
  ['Grown-ups only', 'Know your tables to come in', 'rocket-rabbit'],
  ['Grown-ups or members', 'Who has logged in needs no sum', 'moon-boat'],
  ['House rules first', 'A page lets visitors through', 'moon-boat'],
];

/** The entries of the "Explore" screen on televisions. */
export const televisionExplore: typeof explore = [
  ['Tabs', 'Programmes by their kind', 'bruno-bakes'],
  ['Tabs below a row', 'Everything in its place', 'moon-boat'],
  ['First visit', 'A welcome, once', 'wise-wood'],
  ['Members only', 'Songs for those who have logged in', 'moon-boat'],
  ['Grown-ups only', 'Know your tables to come in', 'rocket-rabbit'],
  ['House rules first', 'A page lets visitors through', 'moon-boat'],
  ['Web page', 'A page that talks with the app', 'bramble-lane'],
  ['Cells', 'The same programmes in every look', 'under-the-wave'],
  ['Left empty', 'Rows and a grid without their sizes', 'snow-day'],
  ['Hearts', 'What has a heart, in one grid', 'wise-wood'],
  ['Streams', 'Every kind of video and sound', 'rocket-rabbit'],
];
