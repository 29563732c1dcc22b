using Client.Entities.ActivityLauncher;

namespace Client.Activities;

/// <summary>Knows which activity runs. There is no manager before a runtime has made one.</summary>
public sealed class ActivityManager
{
    public static ActivityManager? Instance { get; private set; }

    public ActivitySequence? Current { get; private set; }

    public static void Initialize() => Instance = new ActivityManager();

    internal static void Reset() => Instance = null;
}
