/*
 * Writes out the common text Lead, or nothing if it is null.
 */
namespace K7.Game;

/// <summary>Announces the lead.</summary>
public sealed class DigestCStarring : DigestCaption
{
    public void OnAwake() => SetLabel(SysString.GetCommon(FixedStringAppStringCmn.ID.Lead));
}
