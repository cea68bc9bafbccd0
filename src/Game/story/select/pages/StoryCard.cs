/*
 * Turns a card's id into the words and the icon that lists show. Only the id is stored, and each
 * property looks up the rest when it is read.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>How the lists speak of a card that opens a story.</summary>
public readonly record struct StoryCard(int Id)
{
    public string Rarity => SysString.GetRarityName(SysMaster.GetCardObject(Id)?.rarity ?? 0);

    public string Title => SysString.GetCardName(Id);

    public string FullName => SysString.GetCharaFullName(SysMaster.GetCardObject(Id)?.chara_id ?? 0);

    /// <summary>
    /// A card without a character gives an empty name, where Rarity and FullName would look up 0
    /// instead.
    /// </summary>
    public string FirstName =>
        SysMaster.GetCharaObjectFromCardID(Id) is { } who ? SysString.GetD_FirstName(who.chara_first_name_id) : "";

    public Texture? Icon => AppResourceManager.Load<Texture>(SysPath.GetCardIcon(Id), AppSceneStory.TagName);
}
