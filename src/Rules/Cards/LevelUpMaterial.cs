namespace K7.Rules;

/// <summary>A card about to be fed to another.</summary>
/// <param name="Owned">The card itself; nothing for one of those that are kept by count.</param>
public readonly record struct LevelUpMaterial(MCardObject Kind, CharaKind Chara, UCardObject? Owned = null);
