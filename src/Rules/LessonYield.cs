namespace K7.Rules;

/// <summary>What a lesson costs, and what its end brings each card of the unit. The result screen counts up just these.</summary>
public static class LessonYield
{
    /// <summary>Cards of one bloom group share their intimacy, so it grows by this for each of them.</summary>
    public const int Intimacy = 3;

    public static int CardExp(MProgramLessonObject lesson) => lesson.need_lp;

    /// <param name="isHalved">Whether the campaign for that runs.</param>
    public static int Lp(MProgramLessonObject lesson, bool isHalved) => isHalved ? (lesson.need_lp + 1) / 2 : lesson.need_lp;
}
