import { createContext, type ReactNode, use } from 'react'
import { carried } from '@/utils/carriedContexts'
import type { Theme } from './themeCreator'

const ThemeContext = carried(createContext<Theme | undefined>(undefined))

export function Provider({ theme, children }: { theme: Theme; children: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>
}

export function useTheme() {
  const theme = use(ThemeContext)
  if (!theme) throw new Error('A themed widget needs the theme Provider above it')
  return theme
}
