/**
 * Rules for dependency-cruiser that keep the folders of src in one order of floors, and keep src
 * apart from the service, journeys, scripts and testing. The array runs from the top floor to the
 * bottom, and its order is the rule: a folder may import from those after it, not from those
 * before it. Moving a name therefore changes what is forbidden for its neighbours too.
 */
const layers = [
  'app',
  'navigation',
  'screens',
  'components',
  'behaviour',
  'effects',
  'routes',
  'analytics',
  'i18n',
  'store',
  'api',
  'theme',
  'platform',
];
const tests = '\\.test\\.tsx?$';

/**
 * slice(1) drops 'app', which has no floor above it, so index 0 is 'navigation'. For 'screens', at
 * index 1, slice(0, 2) gives the target ^src/(app|navigation)/.
 */
const importsPointDown = layers.slice(1).map((layer, index) => ({
  name: `${layer}-imports-point-down`,
  comment: 'Move the thing down a floor, or have it handed in at start-up (src/app/connect*.ts).',
  severity: 'error',
  from: { path: `^src/${layer}/`, pathNot: tests },
  to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
}));

module.exports = {
  forbidden: [
    ...importsPointDown,
    {
      name: 'no-circles',
      comment: 'Move what both need into a file of its own.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'screen-families-stand-apart',
      comment: "Move what a second family needs to its subject's room in src/components.",
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/', pathNot: tests },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    },
    {
      name: 'the-app-stands-alone',
      comment: 'Move it into src/: the service and the tests may import from there.',
      severity: 'error',
      from: { path: '^src/', pathNot: tests },
      to: { path: '^(service|journeys|scripts|testing)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
};
