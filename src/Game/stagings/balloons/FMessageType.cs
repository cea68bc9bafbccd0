namespace K7.Game;

/// <summary>Plain, thought, shouted or angry. The names are the keys of the table of templates.</summary>
public enum FMessageType { Ballon_Default, Ballon_Inner, Ballon_Shout, Ballon_Angry }
