import { resolveUniversalLink } from './universalLinks';

const service = 'https://app.example.com/';

test.each([
  ['#/page/login_email', 'Email'],
  ['#/app/activities', 'Activities'],
  ['#/app/store/anything', 'Store'],
  ['#/app/activity/selfCareActivation', 'SelfCareActivation'],
  ['#/app/activity/selfCare', 'SelfCare'],
  ['#/app/activity/medicalReferrfal', 'MedicalReferral'],
  ['#/app/activity/other', 'Home'],
  ['#/page/other', undefined],
  ['', undefined],
])('%s opens %s', (fragment, name) => {
  expect(resolveUniversalLink(service + fragment)?.name).toBe(name);
});

test('only the query before the fragment gives parameters', () => {
  expect(resolveUniversalLink(`${service}?product=band%201#/app/store`)?.params).toEqual({ product: 'band 1' });
  expect(resolveUniversalLink(`${service}#/app/store?product=1`)).toMatchObject({ name: 'Store', params: {} });
  expect(resolveUniversalLink('  ')).toBeUndefined();
});
