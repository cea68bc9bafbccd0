namespace K7.Game;

/// <summary>The roles that a card can't take. A list that asks for one of them shows it greyed out.</summary>
public sealed class GrayedOutData
{
    public bool levelUpBase;
    public bool levelUpPertner;
    public bool paramUp;
    public bool evolutionBase;
    public bool evolutionPertner;
    public bool sale;
    public bool listStorage;
    public bool evolutionUltimateBase;
}
