/*
 * Turns a scenario row into the command object that carries it out. CreateCommand asks getKey for
 * the row's command name, looks that up in a table of factories and calls the one it finds with
 * the row; without an entry it returns null. getKey is also used by StoryDataLoader to find the
 * rows that begin a block, so a change to its rules alters both what is run and which labels are
 * checked for repeats.
 */
using static K7.Game.StorySetting;

namespace K7.Game;

/// <summary>Makes the command of a row.</summary>
public static class StoryCreateCommand
{
    /// <summary>
    /// Each entry is a function, so every row gets a command object of its own and nothing is built
    /// before it is needed. A new command needs its name and its class here, or its rows yield
    /// null. Two entries with the same name would not fail: the later one silently replaces the
    /// earlier. Names must match exactly, upper and lower case included.
    /// </summary>
    private static readonly Dictionary<string, Func<StoryScenarioData, StoryCommandBase>> Commands = new()
    {
        [IdTitle] = row => new StoryCommandTitle(row),
        [IdTitleOff] = row => new StoryCommandTitleOff(row),
        [IdBg] = row => new StoryCommandBg(row),
        [IdBgOff] = row => new StoryCommandBgOff(row),
        [IdText] = row => new StoryCommandText(row),
        [IdSynchro] = row => new StoryCommandSynchro(row),
        [IdCharacter] = row => new StoryCommandCharacter(row),
        [IdCharacterOff] = row => new StoryCommandCharacterOff(row),
        [IdFace] = row => new StoryCommandFace(row),
        [IdFaceOff] = row => new StoryCommandFaceOff(row),
        [IdObj] = row => new StoryCommandObj(row),
        [IdObjOff] = row => new StoryCommandObjOff(row),
        [IdEmotion] = row => new StoryCommandEmotion(row),
        [IdEmotionOff] = row => new StoryCommandEmotionOff(row),
        [IdMonologue] = row => new StoryCommandMonologue(row),
        [IdMonologueEnd] = row => new StoryCommandMonologueEnd(row),
        [IdFadeIn] = row => new StoryCommandFadeIn(row),
        [IdFadeOut] = row => new StoryCommandFadeOut(row),
        [IdUi] = row => new StoryCommandUi(row),
        [IdUiOff] = row => new StoryCommandUiOff(row),
        [IdAnime] = row => new StoryCommandAnime(row),
        [IdAnimeOff] = row => new StoryCommandAnimeOff(row),
        [IdBlossom] = row => new StoryCommandBlossom(row),
        [IdBlossomOff] = row => new StoryCommandBlossomOff(row),
        [IdReflection] = row => new StoryCommandReflection(row),
        [IdReflectionOff] = row => new StoryCommandReflectionOff(row),
        [IdSpeedLine] = row => new StoryCommandSpeedLine(row),
        [IdSpeedLineOff] = row => new StoryCommandSpeedLineOff(row),
        [IdVibrate] = row => new StoryCommandVibrate(row),
        [IdWait] = row => new StoryCommandWait(row),
        [IdTween] = row => new StoryCommandTween(row),
        [IdJump] = row => new StoryCommandJump(row),
        [IdChoice] = row => new StoryCommandChoice(row),
        [IdChoiceEnd] = row => new StorycommandChoiceEnd(row),
        [IdScenarioLabel] = row => new StoryCommandScenarioLabel(row),
        [IdStoryClear] = row => new StoryCommandStoryClear(row),
        [IdStoryContinue] = row => new StoryCommandStoryContinue(row),
        [IdStoryEnd] = row => new StoryCommandStoryEnd(row),
        [IdSe] = row => new StoryCommandSe(row),
        [IdSeOff] = row => new StoryCommandSeOff(row),
        [IdSeAllOff] = row => new StoryCommandSeAllOff(row),
        [IdBgm] = row => new StoryCommandBgm(row),
        [IdBgmOff] = row => new StoryCommandBgmOff(row),
        [IdStill] = row => new StoryCommandStill(row),
        [IdStillOff] = row => new StoryCommandStillOff(row),
        [IdLimeStart] = row => new StoryCommandLimeStart(row),
        [IdLime] = row => new StoryCommandLime(row),
        [IdLimeRead] = row => new StoryCommandLimeRead(row),
        [IdLimeEnd] = row => new StoryCommandLimeEnd(row),
        [IdLimeOn] = row => new StoryCommandLimeOn(row),
        [IdEffInOut] = row => new StoryCommandEffInOut(row),
        [IdEffIn] = row => new StoryCommandEffIn(row),
        [IdEffOut] = row => new StoryCommandEffOut(row),
        [kIdEffPlay] = row => new StoryCommandEffPlay(row),
        [kIdEffOn] = row => new StoryCommandEffOn(row),
        [kIdEffOff] = row => new StoryCommandEffOff(row),
        [IdInsteStart] = row => new StoryCommandInsteStart(row),
        [IdInste] = row => new StoryCommandInste(row),
        [IdInsteOn] = row => new StoryCommandInsteOn(row),
        [IdInsteEnd] = row => new StoryCommandInsteEnd(row),
    };

    /// <summary>
    /// The names as the table holds them. The short forms that getKey resolves, such as "*Answer2",
    /// are not among them.
    /// </summary>
    public static IReadOnlyCollection<string> Keys => Commands.Keys;

    /// <summary>Nothing for a remark, an empty row, or a name that is no command.</summary>
    public static StoryCommandBase? CreateCommand(StoryScenarioData row) => Commands.GetValueOrDefault(getKey(row))?.Invoke(row);

    /// <summary>
    /// An empty command cell is judged by the other cells: with mArg1 filled the row is
    /// IdCharacter, even if it has text as well; with text alone it is IdText; with neither the key
    /// is "". A mark followed by at least one character, as in "*Answer2", is IdScenarioLabel,
    /// while a lone "*" is passed on as it stands. The cell must not be null, as the lookup would
    /// throw on it.
    /// </summary>
    public static string getKey(StoryScenarioData row) => row.mCommand switch
    {
        "" => row.mArg1 != "" ? IdCharacter : row.mText != "" ? IdText : "",
        ['*', _, ..] => IdScenarioLabel,
        var name => name,
    };
}
