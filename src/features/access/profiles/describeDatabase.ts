import type { CoreVersion } from '@/api/records/configuration'

export const describeDatabase = ({ name, id }: Pick<CoreVersion, 'name' | 'id'>) => (name ? `${name} - ${id}` : id)
