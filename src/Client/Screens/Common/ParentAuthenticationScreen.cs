using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>Asks something that only a grown-up can answer. Until it can ask, a quarter of an hour is granted.</summary>
public static class ParentAuthenticationScreen
{
    private const int GrantedMinutes = 15;

    public static Future<int> AuthenticateAndGetTime()
    {
        var minutes = new Future<int>();
        minutes.SetValue(GrantedMinutes);
        return minutes;
    }
}
