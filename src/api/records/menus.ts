export type MenuItem = {
  id: string
  /** Already in the language that was asked for. */
  title: string
  state?: '' | 'new' | 'soon'
  /** Only a folder has them. */
  items?: MenuItem[]
}

export type MenuName = 'main-menu' | 'dashboard-menu' | 'footer-menu' | 'settings-menu'

export type MenusReply = Record<MenuName, MenuItem[]>
