/*
 * Runs one command of the packer, chosen by the shape of the argument list, and ends with an exit
 * code. 0 stands for success, 1 for findings, failed content or a known kind of exception, and 2
 * for a command line that matches no case. Packing has its own method below; the other commands go
 * straight to the class that does the work.
 */
using K7.Engine.Platform;
using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Preview;
using K7.Packer.Story;
using K7.Packer.Text;
using SkiaSharp;

try
{
    // Only after this does the drawing library use the wide instructions of the processor that it runs on.
    SKGraphics.Init();
    // Each pattern fixes the count of arguments unless it has "..", so "pack" with a content
    // folder but no output falls through to the help.
    switch (args)
    {
        case ["pack", var content, var output]:
            return Pack(content, output, tellsTimes: false);
        case ["pack", var content, var output, "times"]:
            return Pack(content, output, tellsTimes: true);
        // Only the first key counts; further ones are ignored.
        case ["story", var content, .. var keys]:
            return Scripts.Check(content, keys.FirstOrDefault(""));
        case ["art", var output, .. var names]:
            return ContactSheet.Save(output, names);
        case ["faces", .. var names]:
            return Findings.Tell(HiddenFaces.Find(ArtFolder.Find(), names));
        case ["cut", .. var names]:
            return Findings.Tell(CutFigures.Find(ArtFolder.Find(), names));
        case ["voice", var speaker, var text, var output]:
            VoiceSample.Save(speaker, text, output);
            return 0;
        default:
            Console.Error.WriteLine("""
                pack CONTENT OUTPUT       packs the content folder for the program and the asset server
                pack CONTENT OUTPUT times also tells what took how long
                story CONTENT [KEY]       checks the scripts of stories, and lists those that begin with KEY and are unwritten
                art OUTPUT.png NAME       draws a family of pictures side by side, and without a name lists the families
                faces [NAME]              lists the pictures on which something hides an eye or a mouth, all or by a part of their names
                cut [NAME]                lists the figures that their pictures cut off in the air
                voice NAME TEXT OUTPUT.wav
                                          lets somebody say a line
                """);
            return 2;
    }
}
catch (Exception problem) when (problem is InvalidDataException or ContentException
    or IOException or UnauthorizedAccessException) // such as a full disk
{
    // Such problems can be cured by whoever runs the program, so the message is enough without a
    // stack trace.
    Console.Error.WriteLine(problem.Message);
    return 1;
}
catch (Exception problem) when (PlatformException.Of(problem) is { } lack)
{
    // Comes into play only for exceptions that the handler above didn't take. Where
    // PlatformException.Of gives null the filter fails, and the exception ends the program with
    // its full trace.
    Console.Error.WriteLine(lack.Message);
    return 1;
}

// Packs a content folder and returns the exit code.
static int Pack(string folder, string output, bool tellsTimes)
{
    var content = new ContentFolder(folder);
    // Rewriting a line in place makes sense on a console only, not in a redirected log.
    var progress = new PackingProgress(Console.Out, inPlace: !Console.IsOutputRedirected);
    var packer = new ContentPacker(output, new Shipping(content.Text("builtin.txt"))) { Progress = progress };
    // The packer must exist before the jobs, as listing them needs it.
    packer.Run(ContentJobs.List(content, packer));
    // Failed jobs are collected during the run, so one run tells about all of them; a single one
    // is enough for exit code 1.
    foreach (var error in packer.Errors)
        Console.Error.WriteLine(error);
    Console.WriteLine($"Content: {packer.Done.Count} of {packer.Count} packed.");
    if (tellsTimes)
        Console.WriteLine(string.Join('\n', progress.Times));
    return packer.Errors.Count == 0 ? 0 : 1;
}
