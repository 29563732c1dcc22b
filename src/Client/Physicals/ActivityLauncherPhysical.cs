using Tech.Engine;

namespace Client.Physicals;

/// <summary>The thing in the world that starts an activity. Nothing makes one yet.</summary>
public abstract class ActivityLauncherPhysical(Scope scope) : Physical(scope);
