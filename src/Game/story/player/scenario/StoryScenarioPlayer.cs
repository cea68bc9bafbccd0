namespace K7.Game;

/// <summary>
/// Runs a scenario's commands one after the other. All that are done at once run within one frame; a busy one holds it.
/// </summary>
public sealed class StoryScenarioPlayer : StoryManager
{
    private const string StartLabel = "StartLabel";

    /// <summary>So that a scenario which jumps round and round without waiting doesn't freeze the game.</summary>
    private const int MostCommandsInAFrame = 1000;

    private const int RowsPreparedAhead = 8;

    public bool isAuto;

    private readonly Dictionary<string, List<StoryCommandBase>> m_commandDictionary = [];
    private readonly HashSet<StoryCommandBase> m_prepared = [];
    private StoryCommandBase? m_currentCommand;
    private StoryCommandBase? m_endCommand;
    private bool m_historyFlag;
    private bool m_isBack;
    private Action? onEnd;

    public string scenarioLabel { get; private set; } = "";

    /// <summary>Within the block: the command that is being started, and from then on the one after it.</summary>
    public int scenarioLine { get; private set; }

    public bool isPlayingScenario { get; private set; }

    /// <summary>The command that is waited for.</summary>
    public StoryCommandBase? CurrentCommand => m_currentCommand;

    public void StartScenario(Action onEnd, bool isAuto)
    {
        (this.onEnd, scenarioLine, isPlayingScenario, this.isAuto) = (onEnd, 0, true, isAuto);
        if (Hub.dataLoader.scenarioDatas?.mScenarioDataList is not { } rows)
        {
            App.AssertFatal(false, "Scenario data is missing");
            return;
        }
        BuildBlocks(rows);
        Hub.historyManager.Init();
        JumpScenarioLabel(StartLabel);
        RunCommand();
        Advance();
    }

    public void JumpScenarioLabel(string label) => (scenarioLabel, scenarioLine) = (label, 0);

    /// <summary>Goes on at a line that was played before, once the stage looks as it did then.</summary>
    public void OnBack(string label, int line)
    {
        (m_historyFlag, m_isBack, isAuto) = (false, true, false);
        (scenarioLabel, scenarioLine) = (label, line);
        m_currentCommand = m_commandDictionary[label][line];
        Advance();
    }

    /// <summary>Skips to the scenario's last ending, unless it has come to an end by itself meanwhile.</summary>
    public void EndCommand()
    {
        if (m_currentCommand?.IsClearCommand() != false || m_endCommand is null)
            return;
        // Nothing that takes taps may stay over the end card.
        Hub.fadeManager.ForceStopAll();
        Hub.storyFilterMain?.Hide();
        Hub.choiceManager.Dismiss();
        Hub.storyMain.HideCards();
        m_currentCommand = m_endCommand;
        m_currentCommand.DoCommand();
        Advance();
    }

    public void EndScenario()
    {
        m_currentCommand = null;
        onEnd?.Invoke();
        isPlayingScenario = false;
    }

    protected override void Tick() => Advance();

    private void BuildBlocks(List<StoryScenarioData> rows)
    {
        List<StoryCommandBase> block = [];
        foreach (var command in rows.Select(StoryCreateCommand.CreateCommand).OfType<StoryCommandBase>())
        {
            if (command.GetScenarioLabel() is { } label && !string.IsNullOrWhiteSpace(label))
                m_commandDictionary[label] = block = [];
            block.Add(command);
            if (command.IsClearCommand())
                m_endCommand = command;
        }
        Hub.historyManager.SaveCommands(m_commandDictionary);
    }

    private void Advance()
    {
        for (var i = 0; i < MostCommandsInAFrame; i++)
        {
            if (m_currentCommand is not { } command || command.Wait() != StorySetting.kNoWait)
                return;
            if (command.IsClearCommand())
            {
                EndScenario();
                return;
            }
            if (m_historyFlag && command.IsHistory())
                Hub.historyManager.saveHistory(command, command.GetVoice());
            m_historyFlag = true;
            RunCommand();
        }
    }

    private void RunCommand()
    {
        m_currentCommand = null;
        if (!m_commandDictionary.TryGetValue(scenarioLabel, out var block))
        {
            App.LogFatal($"シナリオラベルが存在しません : {scenarioLabel}");
            return;
        }
        if (scenarioLine >= block.Count)
        {
            App.LogFatal($"コマンドが見つかりません : {scenarioLine}");
            return;
        }
        m_currentCommand = block[scenarioLine];
        if (m_isBack && m_currentCommand is StoryCommandLimeOn focus)
            focus.DoCommand(true);
        else
            m_currentCommand.DoCommand();
        m_isBack = false;
        scenarioLine++;
        for (var line = scenarioLine; line < Math.Min(block.Count, scenarioLine + RowsPreparedAhead); line++)
            if (m_prepared.Add(block[line]))
                block[line].Prepare();
    }
}
