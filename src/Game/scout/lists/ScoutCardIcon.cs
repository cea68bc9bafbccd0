namespace K7.Game;

/// <summary>The icon at the head of a row, in the history and in the lists to choose from.</summary>
internal static class ScoutCardIcon
{
    public static void Show(CommonLinkIcon link, MCardObject card)
    {
        var icon = link.GetIcon(AppSceneScout.TagName);
        Mark(icon, card.attr_type, SysMaster.GetCharaObject(card.chara_id)?.team_type ?? 0);
        icon.EnableRarity(true);
        icon.SetRarity((Sys.Rarity)card.rarity, card.bloom, 0);
        icon.SetTexture(card.card_id, true, AppSceneScout.TagName);
    }

    public static void Mark(UICardIcon icon, int attrType, int teamType)
    {
        icon.EnableGroup(true);
        icon.SetGroup((Sys.AttrType)attrType);
        icon.EnableClass(true);
        icon.SetClass((Sys.TeamType)teamType);
    }
}
