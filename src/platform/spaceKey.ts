// The phone has no keys to teach.
