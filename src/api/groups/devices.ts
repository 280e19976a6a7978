import { functionalLayer } from '../functionalLayer'
import { json, type Operations } from '../operation'
import type { AddDeviceBody } from '../records/login'
import { requestBuilder } from '../requestBuilder'

export const devicesOperations = {
  getUserDevices: { method: 'GET', path: '/v1/devices' },
  addDevice: { method: 'PUT', path: '/v1/devices', body: json<AddDeviceBody>() },
  deleteDevice: { method: 'DELETE', path: '/v1/devices', body: json() },
} as const satisfies Operations

export const DevicesApiRequestBuilder = requestBuilder(devicesOperations)
export const DevicesApiFp = functionalLayer(devicesOperations)
