/*
 * Flattens the nested web menus into one list and finds an entry in it by its path.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import type { MenuWeb, WebMenuItem, WebMenus } from './types'

/**
 * Depth first, a parent before its children: A with children B and C gives [A, B, C].
 */
const withChildren = (item: WebMenuItem): WebMenuItem[] => [item, ...item.items.flatMap(withChildren)]

const reduceMenus = (menus: WebMenus) => Object.values(menus).flat().flatMap(withChildren)

export const getFlatMenus = createSelector((state: RootState) => state.menuWeb.menus, reduceMenus)

/**
 * Flattens anew at each call; the first of equal paths wins, and no match gives undefined.
 */
export const getMenuByPath = ({ menus }: MenuWeb, path: string) => reduceMenus(menus).find(item => item.path === path)
