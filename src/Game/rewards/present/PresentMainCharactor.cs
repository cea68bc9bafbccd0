using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>The navigator beside the present box. His balloon comes and goes with him.</summary>
public sealed class PresentMainCharactor : Guide
{
    [Authored] private Speech m_balloon = null!;

    private TextId? m_said;

    public void SetUp(bool hasPresents)
    {
        ShowPicture(AppScenePresent.TagName, PresentData.PathZurod);
        Tell(hasPresents);
    }

    /// <summary>Says something only when the box has become empty, or isn't any more.</summary>
    public void Tell(bool hasPresents)
    {
        var line = hasPresents ? TextId.Pr_Greeting : TextId.Pr_Greeting_Empty;
        if (line == m_said)
            return;
        m_said = line;
        m_balloon.Say(PresentString.Get(line), SysString.GetCommon(FixedStringAppStringCmn.ID.Manager));
    }
}
