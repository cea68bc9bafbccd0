/*
 * A coroutine fetches the member's portrait, creates the panel from its prefab, fills it in and
 * waits out its motion. Portrait and panel are requested under one tag, which is released at the
 * end.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A note from a member, above all screens. It goes by itself.</summary>
public sealed class NotePanel : Component
{
    public const string Path = "Prefab/UI/Notes/Note";

    private const string Tag = "Notes";

    [Authored] private Picture face = null!;
    [Authored] private Label title = null!, text = null!;

    /// <summary>Runs until the note has been read.</summary>
    public static IEnumerator Show(int character, string title, string text)
    {
        var portrait = SysPath.GetSdIcon(character);
        // Waits for the download, because the portrait is loaded by the same path below.
        yield return AppResourceManager.Download(portrait, Tag);
        var panel = AppUIManager.CreateInstance(Path, App.UI.System, Tag).GetComponent<NotePanel>()!;
        panel.face.Texture = AppResourceManager.Load<Texture>(portrait, Tag);
        panel.title.Write(title);
        panel.text.Write(text);
        var motion = AnimatorHelper.Get(panel.Object.FindDeep("Ctrl_Anime"))!;
        motion.Play("Show");
        // Also ends when OrNone gives nothing.
        while (motion.OrNone() is { IsPlay: true })
            yield return null;
        AppTagManager.ReleaseTags(Tag);
    }
}
