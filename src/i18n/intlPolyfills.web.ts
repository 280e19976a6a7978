// Browsers bring all of Intl that the texts need.
export {}
