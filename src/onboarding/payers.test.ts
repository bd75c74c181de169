import { answer, api } from '../../test/plainApi.ts';
import { fetchPayers, sortPayersByCategory } from './payers';

test('payers of an unknown kind are dropped, public ones come first', async () => {
  const payer = (name: string, category: string) => ({ id: 1, name, category });
  answer([
    payer('D', 'private_sector'),
    payer('C', 'private_sector'),
    payer('X', 'other'),
    payer('B', 'public_sector'),
    payer('A', 'public_sector'),
  ]);
  const payers = await fetchPayers(api);
  expect(payers.map(({ name }) => name)).toEqual(['D', 'C', 'B', 'A']);
  expect(sortPayersByCategory(payers).map(({ name }) => name)).toEqual(['A', 'B', 'C', 'D']);
});
