namespace K7.Game;

/// <summary>The navigator beside the present box. His balloon comes and goes with him.</summary>
public sealed class PresentMainCharactor : Guide
{
    [Authored] private Speech m_balloon = null!;

    public void SetUp()
    {
        ShowPicture(AppScenePresent.TagName, PresentData.PathZurod);
        m_balloon.Say(
            PresentString.Get(FixedStringAppStringPresent.ID.Pr_Greeting),
            SysString.GetCommon(FixedStringAppStringCmn.ID.Manager));
    }
}
