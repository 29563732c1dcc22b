using System.Collections;

namespace Client.Entities.ActivityLauncher;

/// <summary>Chooses the place where an activity is played.</summary>
public abstract class ActivityVariationExecutor
{
    public abstract IEnumerator Initialise();
}
