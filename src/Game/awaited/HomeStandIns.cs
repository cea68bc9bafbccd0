namespace K7.Game;

// These stand where the rewards of events will be, with what the home screen needs of them:
// whoever brings a type of this name deletes its stand-in here.
