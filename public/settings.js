// A development build takes its settings from the environment; the local server answers this address for a finished one.
