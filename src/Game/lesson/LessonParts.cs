using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>How the screens of a lesson find, move and switch the parts of their templates.</summary>
internal static class LessonParts
{
    public static SceneObject Part(this SceneObject whole, string name) => whole.FindDeep(name)!;

    public static T Part<T>(this SceneObject whole, string name) where T : class => whole.Part(name).GetComponent<T>()!;

    /// <summary>The parts "NAME_1", "NAME_2" and so on.</summary>
    public static SceneObject[] Parts(this SceneObject whole, string name, int count) =>
        [.. Enumerable.Range(1, count).Select(number => whole.Part($"{name}_{number}"))];

    public static T[] Parts<T>(this SceneObject whole, string name, int count) where T : class =>
        Array.ConvertAll(whole.Parts(name, count), part => part.GetComponent<T>()!);

    /// <summary>Takes the place of what plays: a quick player must never wait for a motion that was refused.</summary>
    public static void Move(this SceneObject part, string state, Action? finished = null) =>
        AnimatorHelper.Get(part)!.PlayInstead(state, finished is null ? null : _ => finished());

    /// <summary>The same for a routine to wait for.</summary>
    public static IWait Moving(this SceneObject part, string state) => Wait.For(done => part.Move(state, done));

    /// <summary>The name of another variant of a sprite, which ends in another number.</summary>
    public static string endStringRemove(string text, int number) =>
        string.Concat(text.AsSpan(0, text.Length - 1), number.ToString(CultureInfo.InvariantCulture));

    public static void ShowVariant(this Sprite sprite, int number) =>
        sprite.SpriteName = endStringRemove(sprite.SpriteName, number);

    /// <summary>Lights the marks that a mastery has reached.</summary>
    public static void LightMarks(this Sprite[] marks, int mastery)
    {
        for (var i = 0; i < marks.Length; i++)
            if (mastery >= LessonPlan.MasteryMarks[i])
                marks[i].ShowVariant(1);
    }

    /// <summary>Fills the values into the text that the template named.</summary>
    public static void Fill(this Label label, params ReadOnlySpan<object?> values) =>
        label.Text = Sys.GetFixedString(label, values) ?? "";
}
