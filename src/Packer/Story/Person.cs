using K7.Packer.Art;

namespace K7.Packer.Story;

/// <summary>Somebody who can stand in a story.</summary>
/// <param name="Key">What scripts call them.</param>
/// <param name="Name">What the name plate says.</param>
/// <param name="Colour">Of the plate and of chat bubbles, as six hexadecimal digits.</param>
/// <param name="Drop">How much lower than the tallest they stand, in the units of a figure.</param>
public sealed record Person(int Id, string Key, string Name, string Colour, int Drop, MemberLook Look);
