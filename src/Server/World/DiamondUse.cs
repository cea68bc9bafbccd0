namespace K7.Server.World;

/// <summary>What diamonds are spent on; the rules name a text for each.</summary>
public enum DiamondUse
{
    Lp = 1,
    Sp = 2,
    CardMax = 3,
    Scout = 4, // the text has a place for the scout's name
    Exchange = 5,
}
