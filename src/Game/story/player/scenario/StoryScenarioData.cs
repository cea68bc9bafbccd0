namespace K7.Game;

/// <summary>One row of a scenario. What the arguments mean is up to its command.</summary>
[Authored]
public sealed record StoryScenarioData
{
    public string mSeq = "";
    public string mCommand = ""; // empty for a line of text; "*Name" opens a block
    public string mArg1 = "";
    public string mArg2 = "";
    public string mArg3 = "";
    public string mArg4 = "";
    public string mArg5 = "";
    public string mArg6 = "";
    public string mArg7 = "";
    public string mText = "";
    public string mPageCtrl = ""; // whether the command is waited for
    public string mVoice = ""; // labels of sounds, with commas between
    public string mEnglish = "";
}
