/*
 * Opens both category screens on the first category of the service's catalogue and its first
 * shelf; the second screen also gets that shelf's last inner shelf.
 */
import { categories } from '../../service/catalogue/shelves';
import type { Visits } from './types';

const [category] = categories;
const subCategory = category?.shelves[0];
const shelf = { selectedCat: category?.id, selectedSubCat: subCategory?.id };

export const categoryVisits: Visits = {
  CategoryNavigationScreen: { params: shelf },
  CategoryNavigation: {
    params: { ...shelf, pTypeId: subCategory?.shelves.at(-1)?.id, fromSalesReport: true },
  },
};
