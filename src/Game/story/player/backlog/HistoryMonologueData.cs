using K7.Engine.Text;

namespace K7.Game;

/// <summary>One entry of a monologue in a snapshot.</summary>
public sealed record HistoryMonologueData(string _historyScenarioLael, int _historyLine, int _historyMonologueLine,
    string _historyMonologueLabel, string _historyMonologueObjName, TextAlign _historyAlignment);
