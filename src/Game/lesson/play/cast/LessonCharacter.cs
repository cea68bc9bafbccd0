using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Somebody who can step forward in a lesson, with their figure, their lines and their voice.</summary>
public abstract class LessonCharacter
{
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

    public string AnySlideInWord() =>
        Array.FindAll(slideInWord, line => line != "") is { Length: > 0 } lines ? lines[AppRandom.Shared.Next(lines.Length)] : "";
}
