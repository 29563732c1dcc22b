namespace Client.Areas;

/// <summary>Knows the data of every area. No area is registered yet.</summary>
public static class StaticAreaData
{
    public static void Initialize()
    {
    }
}
