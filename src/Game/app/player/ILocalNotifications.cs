namespace K7.Game;

/// <summary>
/// Notes that reach the player later, by id. Whoever schedules them sets <see cref="AppUser.Notifications"/>.
/// </summary>
public interface ILocalNotifications
{
    void LocalPushReservation(int seconds, int notificationId);

    void LocalPushCancel(int notificationId);
}
