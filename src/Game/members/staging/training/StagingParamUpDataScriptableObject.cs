/*
 * Keeps the lines in three lists, one for each training, with a row for each actor. CommentsOf
 * takes the first row with the actor's id and leaves out its empty messages; an actor without a
 * row gets an empty list.
 */
namespace K7.Game;

/// <summary>What actors say before each of their three trainings.</summary>
[Authored]
public sealed class StagingParamUpDataScriptableObject : DataSet
{
    public const string m_kPathAsset = "ScriptableObject/Staging/StagingParamUp.asset";

    public List<StagingParamUpChrMessage> specialtraining1 = [];
    public List<StagingParamUpChrMessage> specialtraining2 = [];
    public List<StagingParamUpChrMessage> specialtraining3 = [];

    /// <param name="sheet">The training, from 0.</param>
    public void Add(StagingParamUpChrMessage message, int sheet)
    {
        // Sheets count from 0 and steps from 1, so sheet 2 goes to specialtraining3. Others are
        // ignored here, because ListOf would put them in the first list.
        if (sheet is >= 0 and <= 2)
            ListOf(sheet + 1).Add(message);
    }

    /// <summary>
    /// Puts new lists in place, so one fetched earlier keeps its rows.
    /// </summary>
    public void Clear() => (specialtraining1, specialtraining2, specialtraining3) = ([], [], []);

    /// <param name="step">The training, from 1.</param>
    public List<string> CommentsOf(int charaId, int step) => ListOf(step).Find(row => row.chrID == charaId) is { } row
        ? new List<string> { row.SlideInMessage01, row.SlideInMessage02, row.SlideInMessage03, row.SlideInMessage04 }
            .FindAll(line => line != "")
        : [];

    private List<StagingParamUpChrMessage> ListOf(int step) => step switch
    {
        3 => specialtraining3,
        2 => specialtraining2,
        _ => specialtraining1,
    };

    [Authored]
    public sealed class StagingParamUpChrMessage
    {
        public string chrName = "";
        public int chrID;
        public string SlideInMessage01 = "";
        public string SlideInMessage02 = "";
        public string SlideInMessage03 = "";
        public string SlideInMessage04 = "";
    }
}
