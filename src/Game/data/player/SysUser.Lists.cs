namespace K7.Game;

/// <summary>The player's rows that belong to something, in their order.</summary>
public static partial class SysUser
{
    /// <summary>The cards of the troupe's members.</summary>
    public static List<UCardObject> GetMainList() => Cards((_, chara) => chara.chara_type == (int)Sys.CharaType.Main);

    /// <summary>The cards that are there to be used up.</summary>
    public static List<UCardObject> GetOthersList() => Cards((_, chara) => IsMaterial(chara));

    public static List<UCardObject> GetTeamList(Sys.TeamType team_type) => Cards((_, chara) => chara.team_type == (int)team_type);

    /// <summary>The cards that are <b>not</b> of the kind: those to grey out where only that kind can be chosen.</summary>
    public static List<UCardObject> GetAttrList(Sys.AttrType attr_type) => Cards((card, _) => card.attr_type != (int)attr_type);

    public static List<UItemObject>? GetLpItemList() => getItemList(Sys.ItemEffectType.LP);

    public static List<UItemObject>? GetSpItemList() => getItemList(Sys.ItemEffectType.SP);

    public static List<UItemObject>? GetEXPItemList() => getItemList(Sys.ItemEffectType.EXP);

    /// <summary>The player's lessons of the program but for the tutorial's.</summary>
    public static List<UProgramLessonObject> GetProgramLessonObjectList(int program_id)
    {
        var lessons = Rows.FindAll(Instance.u_program_lesson, program_id, row => row.program_id);
        if (program_id == Sys.Tutorial_program_id)
            lessons.RemoveAll(row => row.lesson_id == Sys.Tutorial_lesson_id);
        return lessons;
    }

    public static List<UEventCheerPlaceObject> GetEventVoteCharaList(int eventId_) =>
        Rows.FindAll(Instance.u_event_cheer_place, eventId_, row => row.event_id);

    public static List<UEventOutingSpotObject> GetEventOutingSpotList(int event_id) =>
        Rows.FindAll(Instance.u_event_outing_spot, event_id, row => row.event_id);

    public static List<UOriginalEventPointRewardObject> GetOriginalEventRewardList(int original_event_id) =>
        Rows.FindAll(Instance.u_original_event_point_reward, original_event_id, row => row.original_event_id);

    private static List<UCardObject> Cards(Func<MCardObject, MCharaObject, bool> isWanted)
    {
        var cards = new List<UCardObject>();
        foreach (var row in Instance.u_card ?? [])
            if (SysMaster.GetCardObject(row.card_id) is { } card
                && SysMaster.GetCharaObject(card) is { } chara && isWanted(card, chara))
                cards.Add(row);
        return cards;
    }

    private static bool IsMaterial(MCharaObject? chara) => (Sys.CharaType)(chara?.chara_type ?? 0)
        is Sys.CharaType.ExpOthers or Sys.CharaType.SkillOthers or Sys.CharaType.SellOthers;

    /// <summary>The items with the effect that have not expired; nothing when the player has no items at all.</summary>
    private static List<UItemObject>? getItemList(Sys.ItemEffectType effectType)
    {
        if (Instance.u_item is not { Length: > 0 } items)
            return null;
        var found = new List<UItemObject>();
        foreach (var item in items)
            if (SysMaster.GetItemObject(item.item_id) is { item_category: (int)Sys.ItemCategory.Consume } master
                && master.effect_type == (int)effectType
                && (item.consume_date is null || AppUser.Date < SysRequest.StringToDate(item.consume_date)))
                found.Add(item);
        return found;
    }
}
