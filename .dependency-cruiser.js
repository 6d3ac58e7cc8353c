const layers = [
  'app',
  'navigation',
  'screens',
  'components',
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

const importsPointDown = layers.slice(1).map((layer, index) => ({
  name: `${layer}-imports-point-down`,
  severity: 'error',
  from: { path: `^src/${layer}/`, pathNot: tests },
  to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
}));

module.exports = {
  forbidden: [
    ...importsPointDown,
    { name: 'no-circles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'screen-families-stand-apart',
      comment: 'Move what a second family needs to src/components/<Family>/.',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/', pathNot: tests },
      to: { path: '^src/screens/', pathNot: '^src/screens/$1/' },
    },
    {
      name: 'the-app-stands-alone',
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
