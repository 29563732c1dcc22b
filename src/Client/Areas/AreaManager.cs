namespace Client.Areas;

/// <summary>Knows in which area the child is. Nobody enters one yet.</summary>
public sealed class AreaManager
{
    public static AreaManager? Instance { get; private set; }

    public Area? Current { get; private set; }

    public static void Initialize() => Instance = new AreaManager();

    internal static void Reset() => Instance = null;
}
