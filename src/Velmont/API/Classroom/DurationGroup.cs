namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>The length of an activity. Not used at present.</summary>
public enum DurationGroup
{
    Duration1 = 0,
    Duration2 = 1,
    Duration3 = 2,
}
