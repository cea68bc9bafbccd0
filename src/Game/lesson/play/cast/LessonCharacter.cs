using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Somebody who can step forward in a lesson, with their figure, their lines and their voice.</summary>
public abstract class LessonCharacter
{
    /// <summary>
    /// By who says them: a teacher may be in the unit, too, or somebody with two of their cards. An act in between changes nothing.
    /// </summary>
    private static readonly PerGame<Dictionary<int, List<string>>> s_unsaid = new(() => []);

    /// <param name="lines">Without any they take part all the same, and say nothing.</param>
    protected LessonCharacter(int position, int charaId, string figure, LessonMainDataScriptableObject? lines)
    {
        var words = lines?.argDataList?.Find(entry => entry.chrID == charaId) ?? new();
        (positionNumber, this.charaId) = (position, charaId);
        chrName = SysString.GetD_FirstName(SysMaster.GetCharaObject(charaId)!.chara_first_name_id);
        (LessonStartWord, slideInWord, LessonEndWord) = (words.LessonStartWord, words.SlideInMessages(), words.LessonEndWord);
        texture = AppResourceManager.Load<Texture>(figure, AppSceneLesson.TagName);
        charaVoice = SysSound.GetInGameVoice(charaId);
        appCueSheet = AppCueSheetManager.addCueSheetList(charaVoice);
    }

    /// <summary>The number by which the server says whose turn it is.</summary>
    public int positionNumber { get; }

    public int charaId { get; }

    public string chrName { get; }

    /// <summary>As it was on entering: with a partner the lesson's mastery, with a member the card's closeness.</summary>
    public int crosenessValue { get; init; }

    public string LessonStartWord { get; }

    public string[] slideInWord { get; }

    public string LessonEndWord { get; }

    public Texture? texture { get; }

    /// <summary>The picture of them in an actor's high, in the same clothes. Only the troupe has one.</summary>
    public abstract string High { get; }

    public SysSound.CueSheetInfo charaVoice { get; }

    public AppCueSheet? appCueSheet { get; }

    /// <summary>None of them comes again before all have been said.</summary>
    public string AnySlideInWord()
    {
        if (s_unsaid.Value.GetValueOrDefault(charaId) is not { Count: > 0 } unsaid)
            s_unsaid.Value[charaId] = unsaid = [.. slideInWord.Where(line => line != "")];
        if (unsaid.Count == 0)
            return "";
        var line = unsaid[AppRandom.Shared.Next(unsaid.Count)];
        unsaid.Remove(line);
        return line;
    }
}
