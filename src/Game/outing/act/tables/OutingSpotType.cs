namespace K7.Game;

/// <summary>What an entry of an outing's table is for.</summary>
public enum OutingSpotType { None, Common, SpotA, SpotB, SpotC, SpotD, Sudden }
