using TovarLib;

namespace K7.Game;

// These stand where sounds, the tutorial and the look-ups of the game's data will be: whoever brings a type of this name
// deletes its stand-in here.

public static class AppBasicCueSheet
{
    public static void ClickPlay()
    {
    }

    public static void OkPlay()
    {
    }

    public static void ClosePlay()
    {
    }

    public static void TabPlay()
    {
    }
}

public static class Sys
{
    public static string? GetFixedString(Label label)
    {
        if (label.GetComponent<FixedStringTagForUILabel>() is not { } tag)
            return null;
        tag.Enabled = false;
        return tag.Text;
    }

    public static string? GetFixedString(Label label, params ReadOnlySpan<object?> args) =>
        GetFixedString(label) is { } text ? SysString.Format(text, args) : null;
}

public sealed class TutorialMainManager : MonoSingleton<TutorialMainManager>
{
    /// <summary>Whether the tutorial dims the screen.</summary>
    public bool IsFilter => false;
}

public static class SysUser
{
    public static UCardAlbumObject? GetCardAlbumObject(int card_id) => null;
}
