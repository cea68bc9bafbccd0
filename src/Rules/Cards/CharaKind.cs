namespace K7.Rules;

/// <summary>What a character's cards are good for.</summary>
public enum CharaKind
{
    Main = 1,
    Sub = 2,
    Mob = 3,
    ExpOthers = 4, // fed to others for experience
    SkillOthers = 5, // fed to others for their lead skill
    SellOthers = 6,
}
