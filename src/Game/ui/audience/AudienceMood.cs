namespace K7.Game;

/// <summary>What an audience does. There is a picture of everybody for each.</summary>
public enum AudienceMood
{
    Watch,
    Laugh,
    Weep,
    Cheer,
}
