using K7.Names;
using K7.Packer.Text;

// The game's build runs this; src/Game/Game.csproj says when.
if (args is not [var content, var game])
{
    Console.Error.WriteLine("CONTENT GAME   makes the code in GAME that names the texts and templates of CONTENT");
    return 2;
}
try
{
    // With the whole path, a mistake's place is found from anywhere.
    content = Path.GetFullPath(content);
    TextNames.Save(Path.Combine(content, "texts"), Path.Combine(game, "data/texts/names"));
    TemplatePaths.Save(Path.Combine(content, "Prefab"), Path.Combine(game, "assets/paths"));
    return 0;
}
catch (ContentException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 1;
}
