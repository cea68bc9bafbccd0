using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>Base of the words that are written out, letter by letter, when a sequence shows them.</summary>
public abstract class DigestCaption : MonoAutoHierarchy
{
    [Authored] private TextAnimation m_labelFx = null!;

    protected DigestCaption() => IsResting = true;

    public override void Reset() => setHierarchy(ref m_labelFx!);

    protected void SetLabel(string? text) => m_labelFx.SetText(text ?? "");
}

/// <summary>The lead's name.</summary>
public sealed class DigestBChrName01 : DigestCaption
{
    public void OnAwake(string name) => SetLabel(name);
}

/// <summary>What the lead says.</summary>
public sealed class DigestTChr01Serif : DigestCaption
{
    public void OnAwake() => SetLabel(AppSceneDigestMain.Instance!.Row("serif").mArg1);
}

/// <summary>What the bills promise.</summary>
public sealed class DigestTCatchCopy : DigestCaption
{
    public void OnAwake() => SetLabel(AppSceneDigestMain.Instance!.Row("catchCopy").mArg1);
}

public sealed class DigestCStarring : DigestCaption
{
    public void OnAwake() => SetLabel(SysString.GetCommon(CommonId.Lead));
}

public sealed class DigestBFriend : DigestCaption
{
    public void OnAwake() => SetLabel(SysString.GetCommon(CommonId.Guest2));
}

public sealed class DigestCSupporterName : DigestCaption
{
    public void OnAwake() => SetLabel(SysString.GetCommon(CommonId.Supporter));
}
