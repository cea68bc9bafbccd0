/*
 * Writes out the common text Guest2, or nothing if it is null.
 */
namespace K7.Game;

/// <summary>Announces the guest.</summary>
public sealed class DigestBFriend : DigestCaption
{
    public void OnAwake() => SetLabel(SysString.GetCommon(FixedStringAppStringCmn.ID.Guest2));
}
