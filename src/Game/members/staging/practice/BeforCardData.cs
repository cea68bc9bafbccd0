namespace K7.Game;

/// <summary>A card before its practice.</summary>
/// <param name="GetExp">What the partners had to give, before the success multiplied it.</param>
/// <param name="Gauge">How far it was on its way to the next level, from 0 to 1.</param>
public sealed record BeforCardData(int CardLevel, uint GetExp, float Gauge, int StarSkillLevel, int StarSkillExp)
{
    public BeforCardData(AppSceneMemberStaging scene)
        : this(scene.m_baseCardBeforLevel, scene.m_getExp, scene.m_expGauge, scene.m_skillStarLevel, scene.m_skillStarExp)
    {
    }
}
