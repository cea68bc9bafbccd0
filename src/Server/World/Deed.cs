namespace K7.Server.World;

/// <summary>What players do and the server counts, for missions and titles.</summary>
public enum Deed
{
    Login = 1, // days on which the player came
    Lesson = 2, // lessons finished
    Digest = 3, // performances, etudes and outings played
    Work = 4, // jobs finished
    Flower = 5, // flowers given to friends
    Story = 6, // episodes read for the first time
    Scout = 7, // cards drawn
    Training = 8, // level ups of cards
    Handover = 9, // visits to the account menu
    AllRookie = 10, // the other nine rookie missions together; nothing else counts it
    Bloom = 11,
    Theater = 12, // theatergoings
    Friend = 13, // friends made
    Rank = 14, // the player's rank; not counted but read
    FriendRequest = 15, // requests sent
    FriendScout = 16, // cards drawn for friend points
    MainStory = 17, // episodes of the main story; read, too
    CardLevel = 18, // the highest level of a card; read, too
}
