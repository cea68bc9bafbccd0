namespace K7.Server.Players;

public enum FriendKind
{
    Friend = 1,
    Asked = 2, // the player asked and waits for the answer
    Asking = 3, // the other one asked and waits
}
