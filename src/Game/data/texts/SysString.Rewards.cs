/*
 * Puts a reward into words from its type number, its option_id and its amount. Name, amount, unit
 * and detail are separate calls that take the same type, so a caller joins the pieces and a new
 * type needs a look at each switch. GetSellItemDetail has its own words for some types and hands
 * the rest to GetRewardDetail. GetRewardMany works on a whole array instead and adds up by kind.
 * In the switches Type.Coin is the enum's value, while a bare Coin is the word from the common
 * texts.
 */
#nullable disable annotations
using System.Globalization;
using Type = K7.Game.Sys.ItemType;

namespace K7.Game;

/// <summary>How rewards are told: what, how many, in which unit.</summary>
public static partial class SysString
{
    /// <summary>Cards that coach others; sets that the shop sells say so.</summary>
    private const int FirstCoachCard = 364, LastCoachCard = 372;

    /// <param name="type">A <see cref="Sys.ItemType"/>.</param>
    /// <param name="option_id">Which one: a card, an item, for training cards the event.</param>
    public static string GetRewardItem(int type, int? option_id, CardNameType cardType, TitleNameType nameType)
    {
        // Null becomes 0 for the lookups, but option_id itself is still needed below: an event
        // story without an id gets a general name, one with an id its own.
        var id = option_id ?? 0;
        return (Type)type switch
        {
            Type.FreeDiamond => Diamond,
            Type.Coin => Coin,
            Type.FriendPoint => FriendPoint,
            Type.Card => GetCardName(id, cardType),
            Type.Music => SysMaster.GetMusicObject(id) is { } music ? GetD_Music(music.music_name_id) : "",
            Type.EventStory => option_id is null ? GetEvent(FixedStringAppStringEvent.ID.Ev_EventStory) : GetCommon(id),
            Type.Title => $"{Title}{(nameType == TitleNameType.TwoLine ? "\n" : "")} [{TitleName(id)}]",
            Type.VotePoint => YellPoint,
            Type.VoiceSet => GetVoicePackageName(id),
            Type.TrainingCard => SysUser.GetEventTrainingCardObject(id) is { } card ? GetCardName(card.card_id, cardType) : "",
            Type.TrackPoint => TrackPoint,
            Type.ConsumeItem or Type.TrainingItem or Type.OthersItem => GetItemName(id),
            _ => "",
        };
    }

    /// <summary>How many; nothing for things of which there is only one.</summary>
    public static string GetRewardNum(int itemType, int num, int? option_id) =>
        (Type)itemType is Type.Music or Type.EventStory or Type.Title ? "" : num.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Points and currencies have fixed units, while an item brings its own through unit_id, a
    /// number in the common texts. Types without a case and unknown items have no unit.
    /// </summary>
    public static string GetRewardUnit(int itemType, int? option_id) => (Type)itemType switch
    {
        Type.FreeDiamond => UnitPiece,
        Type.Coin or Type.Card or Type.TrainingCardTicket or Type.TrainingCard => UnitSheet,
        Type.FriendPoint or Type.VotePoint or Type.TrackPoint => UnitPt,
        Type.ConsumeItem or Type.TrainingItem or Type.OthersItem =>
            SysMaster.GetItemObject(option_id ?? 0) is { } item ? GetCommon(item.unit_id) : "",
        _ => "",
    };

    /// <summary>
    /// Only the three item types have a description in the tables; for other types the id isn't
    /// even looked up.
    /// </summary>
    public static string GetRewardDetail(int itemType, int? option_id) =>
        (Type)itemType is Type.ConsumeItem or Type.TrainingItem or Type.OthersItem ? GetItemDetail(option_id ?? 0) : "";

    /// <summary>What a part of a set that the shop sells is good for.</summary>
    public static string GetSellItemDetail(int itemType, int? option_id) => (Type)itemType switch
    {
        Type.FreeDiamond => "Use in Tryouts and to recover LP and SP.",
        Type.Coin => "Use to level up Actors.",
        Type.FriendPoint => "Use in Friend Tryouts.",
        Type.Card when option_id is >= FirstCoachCard and <= LastCoachCard =>
            "Use this card during 1 on 1 practice to get extra EXP.",
        _ => GetRewardDetail(itemType, option_id),
    };

    /// <summary>
    /// Several rewards added up, a line for each kind; nothing when none of them is of a kind that counts here.
    /// </summary>
    public static string GetRewardMany(Sys.RewardItem[] reward)
    {
        // No rewards at all give "", while rewards of which none counts give null at the end. A
        // caller that tells the two apart depends on this.
        if (reward.Length == 0)
            return "";
        (string Word, int Total, string Unit)[] kinds =
        [
            (Diamond, Total(Type.FreeDiamond), UnitPiece),
            (FriendPoint, Total(Type.FriendPoint), UnitPt),
            (Card, reward.Count(item => item.type == (int)Type.Card), UnitSheet),
            (Coin, Total(Type.Coin), UnitSheet),
            (TrackPoint, Total(Type.TrackPoint), UnitPt),
            (Item, Total(Type.Music, Type.ConsumeItem, Type.TrainingItem, Type.OthersItem), UnitPiece),
        ];
        // Two diamond rewards of 50 and 100 make one line with x150. Cards are counted by entry,
        // so one entry with a num of 3 adds 1. Lines follow the order of kinds, not of the
        // rewards. A colour holds until the next one, so black must be set again before the unit.
        var lines = kinds.Where(kind => kind.Total != 0).Select(kind =>
            $"{LabelColor_Black}{kind.Word} x{LabelColor_Positive}{kind.Total}{LabelColor_Black}{kind.Unit}").ToArray();
        // Joining puts breaks only between lines, so the label gets no empty last line.
        return lines.Length == 0 ? null : string.Join('\n', lines);

        // Gives 0 when no reward fits, which is what drops the kind from the lines. LINQ's Sum is
        // checked: a total beyond int throws and doesn't wrap round.
        int Total(params Type[] types) => reward.Where(item => Sys.CheckItemType(item.type, types)).Sum(item => item.num);
    }

    /// <summary>
    /// Default and CardNameOnly give the same plain name. CharaNameOnly skips the card's name and
    /// shows the full name of its character.
    /// </summary>
    private static string GetCardName(int card_id, CardNameType type) => type switch
    {
        CardNameType.Default or CardNameType.CardNameOnly => GetCardName(card_id),
        CardNameType.CharaNameOnly => CharaNameOf(card_id),
        CardNameType.CardNameOnlyBracket => GetCardName_bracket(card_id),
        CardNameType.CardName_CharaName_oneLine => GetCardNameFull_oneLine(card_id),
        CardNameType.CardName_CharaName_twoLine => GetCardNameFull_twoLine(card_id),
        _ => "",
    };

    /// <summary>
    /// An unknown title is empty; the square brackets around it come from GetRewardItem and stay.
    /// </summary>
    private static string TitleName(int title_id) =>
        SysMaster.GetTitleObject(title_id) is { } title ? GetD_Title(title.title_name_id) : "";
}
