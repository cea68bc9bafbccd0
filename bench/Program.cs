/*
 * Runs the benchmark that the first argument names and exits with 0, or lists the known names on
 * the error stream and exits with 1.
 */
using K7.Bench;

// dotnet run -c Release --project bench -- NAME
var benchmarks = new Dictionary<string, Action>
{
    ["lookups"] = Lookups.Run,
    ["codec"] = Codec.Run,
    ["download"] = Download.Run,
    ["load"] = Load.Run,
    ["server"] = Server.Run,
    ["list"] = List.Run,
    ["grid"] = () => Grid.Run(),
    ["start"] = Start.Run,
    ["cards"] = Cards.Run,
    ["screens"] = () => Screens.Run(args[1..]),
    ["memory"] = () => Memory.Run(args[1..]),
    ["frames"] = () => Frames.Run(args[1..]),
};

// The pattern needs at least one argument, so args[1..] in the chosen entry can't go out of range.
if (args is [string name, ..] && benchmarks.TryGetValue(name, out var run))
{
    run();
    return 0;
}
Console.Error.WriteLine($"Name one of: {string.Join(", ", benchmarks.Keys)}");
return 1;
