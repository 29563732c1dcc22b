namespace Client.Account;

/// <summary>Lets the stories go on where the account left them. There are none yet.</summary>
public static class StoryThreadSync
{
    public static void Initialize()
    {
    }
}
