/*
 * Passes the given name to the base's SetLabel, unchanged.
 */
namespace K7.Game;

/// <summary>The lead's name.</summary>
public sealed class DigestBChrName01 : DigestCaption
{
    public void OnAwake(string name) => SetLabel(name);
}
