import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { AddDeviceBody } from '../records/login'

export const devicesOperations = {
  getUserDevices: { method: 'GET', path: '/v1/devices' },
  addDevice: { method: 'PUT', path: '/v1/devices', body: json<AddDeviceBody>() },
  deleteDevice: { method: 'DELETE', path: '/v1/devices', body: json() },
} as const satisfies Operations

export const DevicesApiFp = functionalLayer(devicesOperations)
