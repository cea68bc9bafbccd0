using System.Globalization;

namespace K7.Game;

/// <summary>Sprites of a lesson that have variants, told apart by the last digit of their names.</summary>
internal static class LessonSprites
{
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
}
