import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type ListDocument } from "../../core/http";
import { remoteList } from "../../core/lists";
import type { Category } from "../records";

const find = (filters: string) =>
  ApiClient.httpGet<ListDocument<Category>>(`${Endpoints.CATEGORIES}?${filters}&include=`);

const thoseThatAre = (name: string, isEssential: boolean) =>
  remoteList(name, {
    call: () => find(`filter[essential]=${isEssential}&filter[type]=category&filter[with_articles]=true`),
  });
export const getEssentialCategories = thoseThatAre("GET_ESSENTIAL_CATEGORIES", true);
export const getNonEssentialCategories = thoseThatAre("GET_NON_ESSENTIAL_CATEGORIES", false);

/** Returns a list with one category. */
export const getCategory = remoteList("GET_CATEGORIES_PAYLOAD", {
  call: (slug: string) =>
    ApiClient.httpGet<ListDocument<Category>>(
      `${Endpoints.CATEGORIES}?filter[slug]=${encodeURIComponent(slug)}&include=&page[number]=1&page[size]=1`,
    ),
});

export const getSubCategories = remoteList("GET_SUB_CATEGORIES_PAYLOAD", {
  call: (id: string) =>
    find(`filter[parent_category_id]=${encodeURIComponent(id)}&filter[with_articles]=true`),
});

/** As a CSS colour. */
export const colourOf = ({ color }: Partial<Category> = {}) => (color ? `#${color}` : undefined);
