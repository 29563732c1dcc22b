namespace Client.Activities;

/// <summary>An <see cref="ActivityBeat"/> with typed access to its activity's main loop.</summary>
public class ActivityBeat<T>(T activity) : ActivityBeat(activity)
    where T : ActivityMainLoop
{
    public new T Activity => (T)base.Activity!;
}
