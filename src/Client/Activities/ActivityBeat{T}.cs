namespace Client.Activities;

/// <summary>A beat that knows the class of its main loop.</summary>
public class ActivityBeat<T>(T activity) : ActivityBeat(activity)
    where T : ActivityMainLoop
{
    public new T Activity => (T)base.Activity!;
}
