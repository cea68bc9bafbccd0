namespace K7.Play.Walking;

/// <summary>The words with which a walk finds its way on when a bad line has thrown it out.</summary>
public sealed partial class Script
{
    private const int MostInterruptions = 300;

    private string? _resumption;

    /// <summary>
    /// Plays the steps of an errand. When they are interrupted it takes the walk's way back, and plays them again unless the
    /// server shows that they had done their work.
    /// </summary>
    private void RunErrand((string Place, string Text)[] steps)
    {
        var (goal, depth) = (Cut(steps[0].Text, " ").After, _places.Count);
        for (var tries = 0; ; tries++)
        {
            try
            {
                if (tries > 0)
                    RunStep((steps[0].Place, _resumption ?? throw new FormatException("No step has said how to \"resume\".")));
                if (tries == 0 || !Holds(goal))
                    Array.ForEach(steps[1..], RunStep);
                RunStep((steps[0].Place, $"expect {goal}"));
                return;
            }
            catch (Interruption interruption) when (tries < MostInterruptions)
            {
                session.Tell($"{interruption.Message} at {string.Join(" > ", Places.Skip(depth))}");
                while (_places.Count > depth)
                    _places.Pop();
            }
        }
    }

    /// <summary>Plays a walk on a good line and then on bad ones, each from the first start. All have to end alike.</summary>
    private void CompareLines(string seeds, string name)
    {
        var walk = Walk.Named(name) is [var named] ? named : throw new FormatException($"There is no walk \"{name}\".");
        // A tour has the pictures of that walk already.
        album = null;
        var due = Play(0);
        foreach (var seed in seeds.Split(' ').Select(int.Parse))
        {
            _places.Push($"seed {seed}");
            var got = Play(seed);
            string[] differences =
                [.. due.Except(got).Select(line => $"due: {line}"), .. got.Except(due).Select(line => $"got: {line}")];
            if (differences is not [])
                throw new WalkFailure(string.Join('\n', ["The bad line has left other goods.", .. differences]));
            var troubles = session.Line!.Troubles.OrderBy(kind => kind.Key).Select(kind => $"{kind.Key} x{kind.Value}");
            Console.WriteLine($"{name}, seed {seed}: the same goods after {string.Join(", ", troubles)}");
            _places.Pop();
        }
        session.Line = null;
        session.Switches.Line = null;

        string[] Play(int seed)
        {
            session.BeginAnew();
            session.Line = new BadLine(session, seed);
            Run(walk.Steps, walk.Name);
            return Belongings.Of(session.Door.Player!);
        }
    }
}
