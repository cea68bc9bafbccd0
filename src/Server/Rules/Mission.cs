using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>A mission of any kind, with the player's row for it.</summary>
/// <param name="Deed">What it asks for; 0 for the one that asks for all others of its kind.</param>
/// <param name="Aim">How often.</param>
internal sealed record Mission(MissionKind Kind, int Id, Deed Deed, int Aim, ItemEventInfoRootObject? Reward, UTask Row);

internal enum MissionKind
{
    Daily,
    Weekly,
    Limited,
    Rookie,
}
