using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>
/// The game's texts. Some categories stay loaded for the whole run; a screen loads the others when it starts and gives
/// them back when it is left. Every getter decodes its text anew, so a screen asks once and not every frame.
/// </summary>
public static partial class SysString
{
    /// <summary>Colours of parts of a label's text, each up to the next.</summary>
    public const string LabelColor_Black = "[323232FF]";
    public const string LabelColor_Positive = "[FF0099FF]";
    public const string LabelColor_Negative = "[1374E1FF]";
    public const string LabelColor_Warning = "[FF0000FF]";
    public const string LabelColor_Yellow = "[FFFF00FF]";

    /// <summary>Names under which screens keep their choices.</summary>
    public const string DUDIDUV_BOX_KEY = "Dudiduv_Box_Key";
    public const string MYPAGE_INFORMATION_KEY = "Mypage_Information_Key";
    public const string MYPAGE_APPLOVIN_KEY = "Mypage_Applovin_Key";
    public const string MYPAGE_NOTIFICATION_KEY = "Mypage_Notification_Key";

    public static readonly FixedStringAppCategory.ID[] Category_AppSceneTitle =
    [
        FixedStringAppCategory.ID.Title,
        FixedStringAppCategory.ID.Option,
        FixedStringAppCategory.ID.Menu,
        FixedStringAppCategory.ID.Support,
        FixedStringAppCategory.ID.Shop,
        FixedStringAppCategory.ID.Tutorial,
    ];

    public static readonly FixedStringAppCategory.ID[] Category_AppSceneFriend = [FixedStringAppCategory.ID.Friend];

    public static readonly FixedStringAppCategory.ID[] Category_AppSceneActing =
    [
        FixedStringAppCategory.ID.Acting,
        FixedStringAppCategory.ID.D_Lesson,
        FixedStringAppCategory.ID.D_Program,
        FixedStringAppCategory.ID.D_EventPointName,
    ];

    public static readonly FixedStringAppCategory.ID[] Category_AppSceneMenu =
    [
        FixedStringAppCategory.ID.Menu,
        FixedStringAppCategory.ID.Support,
        FixedStringAppCategory.ID.Option,
        FixedStringAppCategory.ID.Title,
    ];

    private static readonly FixedStringAppCategory.ID[] staticCategory =
    [
        FixedStringAppCategory.ID.Card_Info,
        FixedStringAppCategory.ID.Cmn,
        FixedStringAppCategory.ID.Dialog,
        FixedStringAppCategory.ID.D_LastName,
        FixedStringAppCategory.ID.D_FirstName,
        FixedStringAppCategory.ID.D_Profile,
        FixedStringAppCategory.ID.D_CardName,
        FixedStringAppCategory.ID.D_LinkSkili,
        FixedStringAppCategory.ID.D_StoryBack,
        FixedStringAppCategory.ID.D_Item,
        FixedStringAppCategory.ID.D_ItemText,
        FixedStringAppCategory.ID.D_Flavor,
        FixedStringAppCategory.ID.D_LeadSkill,
        FixedStringAppCategory.ID.D_LeadSkill_Text,
        FixedStringAppCategory.ID.D_AdlibSkill,
        FixedStringAppCategory.ID.D_AdlibSkill_Text,
        FixedStringAppCategory.ID.D_LinkSkill_Text,
        FixedStringAppCategory.ID.D_Push,
        FixedStringAppCategory.ID.D_Error,
        FixedStringAppCategory.ID.RankUp,
        FixedStringAppCategory.ID.D_Title,
        FixedStringAppCategory.ID.Present,
    ];

    /// <summary>How a card is named.</summary>
    public enum CardNameType
    {
        Default,
        CharaNameOnly,
        CardNameOnly,
        CardNameOnlyBracket,
        CardName_CharaName_oneLine,
        CardName_CharaName_twoLine,
    }

    /// <summary>How a title is named.</summary>
    public enum TitleNameType
    {
        OneLine,
        TwoLine,
    }

    /// <summary>The categories that stay loaded, in a list of the caller's own.</summary>
    public static List<FixedStringAppCategory.ID> GetStaticCategory() => [.. staticCategory];

    /// <summary>Loads the categories one after the other. A step that finds all of them loaded is the last.</summary>
    public static IEnumerator LoadCategory(FixedStringAppCategory.ID[] category)
    {
        foreach (var id in category)
        {
            FixedStringManager.Instance?.LoadCategoryAsync(id);
            while (FixedStringManager.Instance is { } texts && !texts.IsLoaded(id))
                yield return null;
        }
    }

    public static void UnloadCategory(FixedStringAppCategory.ID category)
    {
        if (Array.IndexOf(staticCategory, category) < 0)
            FixedStringManager.Instance?.UnloadCategory(category);
    }

    public static void UnloadCategory(FixedStringAppCategory.ID[] category)
    {
        foreach (var id in category)
            UnloadCategory(id);
    }

    /// <summary>
    /// The text with the values in the places of {0}, {1} and so on. A missing text is empty, and one whose places don't
    /// fit the values stays as it is: a downloaded text must never stop a screen.
    /// </summary>
    public static string Format(string? text, params ReadOnlySpan<object?> values)
    {
        if (text is null)
            return "";
        try
        {
            return string.Format(Plurals.Instance, text, values);
        }
        catch (FormatException)
        {
            Log.Missing("text with fitting placeholders", text);
            return text;
        }
    }
}
