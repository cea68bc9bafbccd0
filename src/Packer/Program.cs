using K7.Packer.Art;

return args switch
{
    ["art", var output, .. var names] => ContactSheet.Save(output, names),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("""
        art OUTPUT.png NAME   draws a family of pictures side by side: ui, ui/SHEET, members, outfits, moods, cards, scenes
        """);
    return 2;
}
