using System.IO.Enumeration;
using System.Numerics;
using K7.Engine.Input;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Text;
using K7.Engine.Ui;
using K7.Game;

namespace K7.Play;

/// <summary>
/// What a player has before their eyes, and where a finger reaches it. A thing is asked for by its object's name or by its text,
/// with * for any letters; "A > B" is B within A, "A #2" the second from the top left, "A | B" the first of them that is there.
/// </summary>
public static class Sight
{
    /// <summary>
    /// Where a finger tries a box, as shares of its sides: the middle first, for something may lie over a part of it.
    /// </summary>
    private static readonly Vector3[] Tries =
    [
        .. from y in new[] { 0, 0.25f, -0.25f, 0.45f, -0.45f }
           from x in new[] { 0, 0.25f, -0.25f, 0.45f, -0.45f }
           select new Vector3(x, y, 0),
    ];

    private static SceneObject Root => World.Current.Root;

    /// <summary>The first such thing that is shown, even if something lies over it.</summary>
    public static SceneObject? Find(string what) => All(what, _ => true).FirstOrDefault();

    /// <summary>The first such thing that a finger reaches.</summary>
    public static SceneObject? FindTouchable(string what) => All(what, thing => PointOn(thing) is not null).FirstOrDefault();

    /// <summary>
    /// A point of the screen at which a touch meets the thing; nothing while it is covered, off or out of view.
    /// </summary>
    public static Vector2? PointOn(SceneObject thing)
    {
        if (ColliderOf(thing) is not { IsRunning: true } collider || Stage.Current.CameraOf(collider.Object) is not { } camera)
            return null;
        var points = Tries.Select(share => collider.Object.ToWorld(collider.Center + collider.Size * share))
            .Select(point => camera.WorldToScreen(point).AsVector2());
        // Of what is far larger than the screen, only a part is in view.
        if (camera.ScreenRect is var view && (collider.Size.X > view.Width || collider.Size.Y > view.Height))
            points = points.Concat(Tries.Select(share =>
                new Vector2(view.X + view.Width * (0.5f + share.X), view.Y + view.Height * (0.5f + share.Y))));
        // A page may be all covered by what is on it; a finger there is still on the page.
        Vector2? onContent = null;
        foreach (var point in points)
        {
            var met = InputRouter.Current.TopmostAt(point);
            if (met == collider)
                return point;
            if (met?.Object.IsBelow(collider.Object) == true)
                onContent ??= point;
            else if (met is not null && FillsScreen(met) && IsAt(point, collider))
                break; // under a cover, as most things are whenever a dialog is open
        }
        return onContent;
    }

    /// <summary>The point of the screen at which the thing has its middle.</summary>
    public static Vector2 MiddleOf(SceneObject thing)
    {
        var collider = ColliderOf(thing);
        var at = collider?.Object ?? thing;
        var camera = Stage.Current.CameraOf(at) ?? throw new InvalidOperationException($"No camera shows {at}.");
        return camera.WorldToScreen(at.ToWorld(collider?.Center ?? default)).AsVector2();
    }

    /// <summary>All that can be read.</summary>
    public static IEnumerable<string> Texts() => Labels().Select(TextOf);

    /// <summary>The same without what stands in fields, where players write as they like.</summary>
    public static IEnumerable<string> TextsOfTheGame() => Labels().Where(label => !IsField(label)).Select(TextOf);

    /// <summary>All that a finger reaches and that listens to it.</summary>
    public static IEnumerable<SceneObject> Touchables() => Root.GetComponentsInChildren<BoxCollider>()
        .Where(collider => collider.Object.GetComponent<TouchListener>() is not null && PointOn(collider.Object) is not null)
        .Select(WholeOf);

    /// <summary>Whether there is a way on: something to touch, or a screen that hears the taps which hit nothing.</summary>
    public static bool IsFree() => Touchables().Any() || TouchManager.Instance is { IsRunning: true, OnPress: not null }
        && InputRouter.Current.TopmostAt(new Vector2(AppView.DefaultScreenX, AppView.DefaultScreenY) / 2) is null;

    /// <summary>The screen in three lines, for whoever has to find out why a step failed.</summary>
    public static string Describe()
    {
        var touchables = Touchables().GroupBy(Caption)
            .Select(same => same.Count() > 1 ? $"{same.Key} ({same.Count()} times)" : same.Key);
        var blockers = string.Join(" | ", TouchBlocks.Held);
        return $"""
            screen: {AppSceneManager.CurrentScreen}{(blockers == "" ? "" : $", blocked by {blockers}")}
            to read: {string.Join(" | ", Texts())}
            to touch: {string.Join(" | ", touchables)}
            """;
    }

    /// <summary>The thing's name, and its text if it has just one.</summary>
    public static string Caption(SceneObject thing) =>
        thing.GetComponentsInChildren<Label>().Where(IsSeen).ToArray() is [var label]
            ? $"{thing.Name} \"{TextOf(label)}\"" : thing.Name;

    private static IEnumerable<Label> Labels() => Root.GetComponentsInChildren<Label>().Where(IsSeen);

    /// <summary>Whether it is written on a field's plate, as it was typed.</summary>
    private static bool IsField(Label label) =>
        !label.Markup && label.Object.Parent?.GetComponent<Sprite>() is { SpriteName: "InputPlate" };

    private static IEnumerable<SceneObject> All(string what, Func<SceneObject, bool> counts) =>
        what.Split(" | ").SelectMany(choice =>
        {
            var steps = choice.Split(" > ");
            IEnumerable<SceneObject> found = [Root];
            foreach (var step in steps[..^1])
                found = Step(found, step, _ => true);
            return Step(found, steps[^1], counts);
        });

    private static IEnumerable<SceneObject> Step(IEnumerable<SceneObject> within, string step, Func<SceneObject, bool> counts)
    {
        var mark = step.LastIndexOf(" #", StringComparison.Ordinal);
        if (mark > 0 && int.TryParse(step[(mark + 2)..], out var place))
            return InReadingOrder(Step(within, step[..mark], counts)).Skip(place - 1).Take(1);
        var found = new List<SceneObject>();
        foreach (var at in within)
            Gather(at, step, found);
        return found.Distinct().Where(counts);
    }

    private static void Gather(SceneObject at, string pattern, List<SceneObject> found)
    {
        // Lists put their spare rows away by shrinking them to nothing.
        if (!at.IsAlive || !at.ActiveInHierarchy || at.Alpha <= 0 || at.LocalScale.X == 0 || at.LocalScale.Y == 0)
            return;
        if (Matches(at.Name, pattern)
            || at.GetComponent<Label>() is { } label && Matches(TextOf(label), pattern) && IsSeen(label))
            found.Add(at);
        foreach (var child in at.Children)
            Gather(child, pattern, found);
    }

    private static bool Matches(string text, string pattern) =>
        pattern.Contains('*') ? FileSystemName.MatchesSimpleExpression(pattern, text, ignoreCase: false) : text == pattern;

    private static IEnumerable<SceneObject> InReadingOrder(IEnumerable<SceneObject> things) => things
        .Where(thing => Stage.Current.CameraOf(ColliderOf(thing)?.Object ?? thing) is not null)
        .OrderBy(thing => MiddleOf(thing) is var middle ? (-MathF.Round(middle.Y / 8), middle.X) : default);

    private static string TextOf(Label label) =>
        (label.Markup && label.Text.Contains('[') ? new MarkedText(label.Text, true).Text : label.Text).ReplaceLineEndings(" ");

    private static bool IsSeen(Label label)
    {
        var at = label.Object;
        if (label.Text == "" || !label.IsRunning || at.WorldAlpha <= 0.5f || at.WorldScale.X == 0 || at.WorldScale.Y == 0
            || Stage.Current.CameraOf(at) is not { } camera)
            return false;
        var box = label.LocalExtent;
        var (a, b) = (camera.WorldToViewport(at.ToWorld(box.Min)), camera.WorldToViewport(at.ToWorld(box.Max)));
        return new Box(Vector3.Min(a, b), Vector3.Max(a, b)).OverlapsFlat(new Box(Vector3.Zero, Vector3.One));
    }

    private static bool FillsScreen(BoxCollider collider)
    {
        if (collider.Size.X < AppView.DefaultScreenX || collider.Size.Y < AppView.DefaultScreenY)
            return false;
        var far = new Vector2(AppView.DefaultScreenX, AppView.DefaultScreenY);
        return IsAt(Vector2.One, collider) && IsAt(far - Vector2.One, collider);
    }

    private static bool IsAt(Vector2 point, BoxCollider collider)
    {
        var all = new List<BoxCollider>();
        InputRouter.Current.AllAt(point, all);
        return all.Contains(collider);
    }

    /// <summary>What takes the touch: the object itself, something in it, or the button that it is written on.</summary>
    private static BoxCollider? ColliderOf(SceneObject thing)
    {
        if (thing.GetComponentInChildren<BoxCollider>() is { } own)
            return own;
        // A button's text lies beside its picture, and not below it.
        var middle = thing.ToWorld(thing.GetComponent<Widget>()?.LocalExtent.Center ?? default);
        var around = thing.Parent;
        for (var up = 0; up < 2 && around is not null && around.Parent != Root; up++, around = around.Parent)
            if (around.GetComponentsInChildren<BoxCollider>().FindLast(Covers) is { } beside)
                return beside;
        return thing.GetComponentInSelfOrParent<BoxCollider>();

        bool Covers(BoxCollider collider) =>
            collider.Object.ToLocal(middle) is var point && collider.LocalExtent.OverlapsFlat(new Box(point, point));
    }

    /// <summary>The picture that takes a button's touches is called the same in all of them; the button has the name.</summary>
    private static SceneObject WholeOf(BoxCollider collider) =>
        collider.Object.Parent is { Name: "Ctrl_Btn", Parent: { } button } && ColliderOf(button) == collider
            ? button : collider.Object;
}
