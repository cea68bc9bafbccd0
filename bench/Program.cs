using K7.Bench;

switch (args)
{
    case ["grid"]:
        return Grid.Run();
    default:
        Console.Error.WriteLine("Name a measurement: grid");
        return 1;
}
