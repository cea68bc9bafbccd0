/*
 * Reads the script piece by piece: each is trimmed, cut into a verb and its arguments, and handed
 * to the Driver, or to the one Gallery that serves the whole run. Commands run in order, and the
 * first that throws ends the run with the earlier ones already done.
 */
using System.Globalization;
using System.Numerics;
using K7.Engine.Platform;
using K7.Game;

namespace K7.Play;

/// <summary>
/// A few words that drive the game, one command a line or between semicolons: tap, type, key, drag, wait, screen, rest,
/// play, save, texts; and show NAME and sheet FILE WORD for the <see cref="Gallery"/>.
/// </summary>
public static class Script
{
    public static void Run(Driver driver, string script)
    {
        var gallery = new Gallery(driver);
        // There is no quoting: a semicolon within a text to type, or in a remark, begins a new
        // command.
        foreach (var line in script.Split('\n', ';'))
        {
            var (verb, rest) = Split(line.Trim());
            switch (verb)
            {
                // The # must stand alone as a word: "# later" is skipped, but "#later" is an
                // unknown command and throws.
                case "" or "#":
                    break;
                case "tap":
                    driver.Tap(rest);
                    break;
                case "type":
                    driver.Type(rest);
                    break;
                case "key":
                    driver.Press(Enum.Parse<Key>(rest));
                    break;
                case "drag":
                    // The name ends at the first blank: "List 0,-200" drags List by 0 across and
                    // -200 in Y. A single number throws, and a third is ignored.
                    var (name, by) = Split(rest);
                    var way = by.Split(',').Select(Number).ToArray();
                    driver.Drag(name, new Vector2(way[0], way[1]));
                    break;
                case "wait":
                    driver.WaitFor(rest);
                    break;
                case "screen":
                    driver.WaitForScreen(Enum.Parse<AppScreen.ScreenType>(rest));
                    break;
                case "rest":
                    driver.Rest();
                    break;
                case "play":
                    driver.Play(Number(rest));
                    break;
                case "save":
                    driver.Save(rest);
                    break;
                case "texts":
                    foreach (var text in Driver.Texts())
                        Console.WriteLine(text);
                    break;
                case "show":
                    gallery.Show(rest);
                    break;
                case "sheet":
                    // Only the file name must be without blanks; the word takes all the rest.
                    var (file, word) = Split(rest);
                    gallery.SaveSheet(file, word);
                    break;
                default:
                    throw new FormatException($"\"{verb}\" is no command of the script.");
            }
        }
    }

    private static (string Verb, string Arguments) Split(string line)
    {
        // Cuts at the first blank only, so "tap A > B" gives "tap" and "A > B".
        var blank = line.IndexOf(' ');
        return blank < 0 ? (line, "") : (line[..blank], line[(blank + 1)..].Trim());
    }

    /// <summary>
    /// A point is the decimal sign whatever the machine's language, so 0.5 reads the same
    /// everywhere.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
