/*
 * Picks a mode from the command line by matching the argument list from top to bottom, so the
 * order of the cases matters. Single scripts go through PlayScript and named walks through
 * PlayWalks; the other modes are handed straight to Wanderer or Walkers. The exit code is 2 for
 * arguments or names that match nothing, and 1 for a failed play or a PlatformException.
 */
using K7.Engine.Platform;
using K7.Play.Walking;

const string Usage = """
    walk [SUBJECT or SUBJECT/NAME]...   plays walks without a window; all of them if none is named
    tour FOLDER [SUBJECT]...            plays them in a window and saves their pictures
    wander SEED TAPS [STEPS]            plays at random, after the steps if there are any
    wander FIRST-LAST TAPS              the same for each of these seeds, side by side
    blind SCRIPT [SETTINGS]             plays a script without a window: steps between semicolons, or a file of them
    SCRIPT [SETTINGS]                   the same in a window
    """;

try
{
    switch (args)
    {
        case ["walk", .. var names]:
            return await PlayWalks(names, pictures: null);
        case ["tour", var folder, .. var names]:
            return await PlayWalks(names, Path.GetFullPath(folder));
        case ["wander", var seedText, var tapsText, .. var steps]
            when int.TryParse(seedText, out var seed) && int.TryParse(tapsText, out var taps):
            return Wanderer.Wander(seed, taps, steps.FirstOrDefault(), Console.Out) ? 0 : 1;
        // "wander 3-8 200" gets here because "3-8" doesn't parse as one number; it splits into
        // first 3 and last 8.
        case ["wander", var seeds, var tapsText] when seeds.Split('-') is [var firstText, var lastText]
            && int.TryParse(firstText, out var first) && int.TryParse(lastText, out var last)
            && int.TryParse(tapsText, out var taps):
            return await Wanderer.WanderBeside(first, last, taps) ? 0 : 1;
        // Has to stand before the script case, which would otherwise play this verb as a script.
        case [Walkers.Verb, var pictures, .. var names]:
            Walkers.PlayHere(pictures, names);
            return 0;
        case ["blind", var script, .. var settings]:
            return PlayScript(GamePlatform.Headless(), script, settings);
        // The excluded words let an incomplete command, such as "tour" without a folder, fall
        // through to the usage text.
        case [var script and not ("tour" or "blind" or "wander"), .. var settings]:
            return PlayScript(GamePlatform.OpenWindow(new WindowOptions { Title = "K7" }), script, settings);
        default:
            Console.Error.WriteLine(Usage);
            return 2;
    }
}
catch (PlatformException problem)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}

static int PlayScript(GamePlatform platform, string script, string[] settings)
{
    using (platform)
    {
        // Text that names no existing file is itself played as the steps, even if it was meant as
        // a path.
        var walk = File.Exists(script) ? new Walk(script, File.ReadAllText(script)) : new Walk("script", script);
        var outcome = walk.Play(platform, album: null, mustEndFree: false, settings);
        Console.WriteLine(outcome);
        return outcome.Failure is null ? 0 : 1;
    }
}

static async Task<int> PlayWalks(string[] names, string? pictures)
{
    // Checks all names before any walk begins, so one unknown name stops the whole run.
    if (Array.Find(names, name => Walk.Named(name) is []) is { } unknown)
    {
        Console.Error.WriteLine($"There is no walk or subject \"{unknown}\" in {Walk.Folder}.");
        return 2;
    }
    var outcomes = new List<Walk.Outcome>();
    // Yields the walks as they finish, so lines appear in that order and not in the order of the
    // names.
    await foreach (var done in Task.WhenEach(Walkers.Begin(Walk.Named(names), pictures).Values))
    {
        outcomes.Add(await done);
        Console.WriteLine(outcomes[^1]);
    }
    var failed = outcomes.Count(outcome => outcome.Failure is not null);
    Console.WriteLine($"walks: {outcomes.Count}, failed: {failed}");
    if (pictures is not null)
    {
        var built = Session.AllScreens;
        var unseen = built.Except(outcomes.SelectMany(outcome => outcome.Screens)).ToList();
        // A selection of walks is expected to miss screens, so they are listed only after a full
        // tour; they don't affect the exit code.
        if (names is [] && unseen.Count > 0)
            Console.WriteLine($"not seen: {string.Join(", ", unseen)}");
        Console.WriteLine($"screens seen: {built.Length - unseen.Count} of {built.Length}");
    }
    return failed == 0 ? 0 : 1;
}
