namespace K7.Game;

/// <summary>Announces those who help from the stalls.</summary>
public sealed class DigestCSupporterName : DigestCaption
{
    public void OnAwake() => SetLabel(SysString.GetCommon(FixedStringAppStringCmn.ID.Supporter));
}
